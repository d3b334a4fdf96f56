namespace MapRoom.Framework;

public static class StringExtensions
{
    public static string ReplaceFirst(this string text, string oldValue, string newValue)
    {
        var start = text.IndexOf(oldValue, StringComparison.Ordinal);
        return start < 0 ? text : string.Concat(text.AsSpan(0, start), newValue, text.AsSpan(start + oldValue.Length));
    }
}

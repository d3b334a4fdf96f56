namespace MapRoom.Framework;

public static class StringExtensions
{
    /// <summary>Puts the value wherever the text has this place for it, such as "[amount]".</summary>
    public static string Fill(this string text, string place, string value) => text.Replace(place, value, StringComparison.Ordinal);

    public static string Fill(this string text, string place, int value) => text.Fill(place, value.ToText());

    public static string ReplaceFirst(this string text, string oldValue, string newValue)
    {
        var start = text.IndexOf(oldValue, StringComparison.Ordinal);
        return start < 0 ? text : string.Concat(text.AsSpan(0, start), newValue, text.AsSpan(start + oldValue.Length));
    }
}

namespace MapRoom.Engine.Texts;

public static class Thousands
{
    /// <summary>The term that shows how a language writes a thousand, such as "1,000".</summary>
    public const string SampleTerm = "ui/ID_THOUSAND";

    /// <summary>Separates the thousands like the sample. Text that is more than a whole number is returned unchanged.</summary>
    public static string Group(string text, string sample)
    {
        var start = text.AsSpan().IndexOfAnyInRange('0', '9');
        if (start is not (0 or 1) || text.Length - start <= 3 || text.AsSpan(start).ContainsAnyExceptInRange('0', '9'))
            return text;
        if (sample is not ['1', .. var separator, '0', '0', '0'])
            return text;
        for (var place = text.Length - 3; place > start; place -= 3)
            text = text.Insert(place, separator);
        return text;
    }
}

using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each text have only one kind of places for values, and no other braces?</summary>
public sealed class PlacesForValuesAreWellFormed : IQuestion
{
    private static readonly Regex[] Kinds = [new(@"\{\[[A-Z0-9_]+\]\}"), new(@"\{\d\}"), new(@"(?<!\{)\[[a-z_]+\d?\]")];

    public IEnumerable<string> FindFaults(Pack pack) =>
        from language in pack.Texts
        from text in language.Value
        let fault = FindFault(text.Value)
        where fault != null
        select $"texts/{language.Key}/{text.Key.Split('/')[0]}.json: {text.Key} {fault}";

    private static string? FindFault(string text)
    {
        if (text.AsSpan().IndexOfAny("{}[<") < 0)
            return null;
        if (Kinds.Count(kind => kind.IsMatch(text)) > 1)
            return "mixes several kinds of places for values";
        if (Kinds.Aggregate(text, (rest, kind) => kind.Replace(rest, "")).AsSpan().ContainsAny('{', '}'))
            return "has a brace that belongs to no place for a value";
        return text.Contains("<or>", StringComparison.Ordinal) ? "holds <or>, which windows cut off" : null;
    }
}

using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each text use only one style of placeholder, and no other braces?</summary>
public sealed class PlacesForValuesAreWellFormed : IContentCheck
{
    private static readonly Regex[] Kinds = [new(@"\{\[[A-Z0-9_]+\]\}"), new(@"\{\d\}"), new(@"(?<!\{)\[[a-z_]+\d?\]")];

    public void Run(Pack pack, Faults faults)
    {
        foreach (var (language, texts) in pack.Texts)
            foreach (var (term, text) in texts.Where(text => text.Value.AsSpan().ContainsAny("{}[<")))
                Check(text, faults.In($"texts/{language}/{term.Split('/')[0]}").At(term));
    }

    private static void Check(string text, Faults faults)
    {
        var rest = Kinds.Aggregate(text, (rest, kind) => kind.Replace(rest, ""));
        faults.Expect(Kinds.Count(kind => kind.IsMatch(text)) < 2, "mixes several kinds of places for values");
        faults.Expect(!rest.AsSpan().ContainsAny('{', '}'), "has a brace that belongs to no place for a value");
        faults.Expect(!text.Contains("<or>", StringComparison.Ordinal), "holds <or>, which windows cut off");
    }
}

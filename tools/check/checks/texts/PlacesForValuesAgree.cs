using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each text have the same placeholders in every language?</summary>
public sealed class PlacesForValuesAgree : IContentCheck
{
    private static readonly Regex Place = new(@"\{\[[A-Z0-9_]+\]\}|\{\d\}|\[[a-z_]+\d?\]");

    public void Run(Pack pack, Faults faults)
    {
        var (first, texts) = pack.Texts.First();
        foreach (var (language, others) in pack.Texts.Skip(1))
            foreach (var (term, text) in texts)
            {
                var one = PlacesOf(text);
                var other = PlacesOf(others.GetValueOrDefault(term, ""));
                faults.In($"texts/{language}/{term.Split('/')[0]}").At(term).Expect(one == other,
                    $"has the places «{other}», but «{one}» in «{first}»");
            }
    }

    private static string PlacesOf(string text) => text.AsSpan().ContainsAny('{', '[')
        ? string.Join(' ', Place.Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal))
        : "";
}

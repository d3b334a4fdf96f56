using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each text have the same places for values in every language?</summary>
public sealed class PlacesForValuesAgree : IQuestion
{
    private static readonly Regex Place = new(@"\{\[[A-Z0-9_]+\]\}|\{\d\}|\[[a-z_]+\d?\]");

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var (first, texts) = pack.Texts.First();
        return from other in pack.Texts.Skip(1)
               from text in texts
               let one = PlacesOf(text.Value)
               let another = PlacesOf(other.Value.GetValueOrDefault(text.Key, ""))
               where one != another
               select $"texts/{other.Key}/{text.Key.Split('/')[0]}.json: {text.Key} has the places «{another}», but «{one}» in «{first}»";
    }

    private static string PlacesOf(string text) => text.AsSpan().ContainsAny('{', '[')
        ? string.Join(' ', Place.Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal))
        : "";
}

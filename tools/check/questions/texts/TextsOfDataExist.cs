using System.Text.Json;

namespace MapRoom.ContentCheck;

/// <summary>Does each term that a data file names have a text?</summary>
public sealed class TextsOfDataExist : IQuestion
{
    private const string Mark = "/ID_";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var terms = pack.Texts.Values.SelectMany(texts => texts.Keys).ToHashSet();
        return from address in pack.Files.List("configs/", ".json")
               from fault in Find.Unknown("text", FindTerms(pack.Files.Get(address, ".json")).Select(term => (term, $"{address}.json")), terms)
               select fault;
    }

    private static HashSet<string> FindTerms(string file)
    {
        var reader = new Utf8JsonReader(File.ReadAllBytes(file));
        HashSet<string> terms = [];
        while (reader.Read())
            if (reader.TokenType == JsonTokenType.String && reader.GetString() is { } text && text.Contains(Mark, StringComparison.Ordinal))
                terms.Add(text);
        return terms;
    }
}

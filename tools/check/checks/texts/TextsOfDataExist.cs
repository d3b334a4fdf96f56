using System.Text.Json;

namespace MapRoom.ContentCheck;

/// <summary>Does each term that a data file names have a text?</summary>
public sealed class TextsOfDataExist : IContentCheck
{
    private const string Mark = "/ID_";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var address in pack.Files.List("configs/", ".json"))
            faults.In(address).Known("text", FindTerms(pack.Files.Get(address, ".json")), pack.Terms);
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

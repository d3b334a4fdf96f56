namespace MapRoom.ContentCheck;

/// <summary>Does each term have a text in every language?</summary>
public sealed class EveryLanguageHasEveryText : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var (language, texts) in pack.Texts)
            foreach (var term in pack.Terms.Where(term => string.IsNullOrWhiteSpace(texts.GetValueOrDefault(term))))
                faults.In($"texts/{language}/{term.Split('/')[0]}").Add($"the term «{term}» has no text");
    }
}

namespace MapRoom.ContentCheck;

/// <summary>Does each term have a text in every language?</summary>
public sealed class EveryLanguageHasEveryText : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var terms = pack.Texts.Values.SelectMany(texts => texts.Keys).Distinct().ToArray();
        return from language in pack.Texts
               from term in terms
               where string.IsNullOrWhiteSpace(language.Value.GetValueOrDefault(term))
               select $"texts/{language.Key}/{term.Split('/')[0]}.json: the term «{term}» has no text";
    }
}

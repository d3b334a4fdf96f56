using MapRoom.Engine.Assets;

namespace MapRoom.Engine.Texts;

/// <summary>
/// The words of every language in content/texts, by term. A language is a folder there; one file holds the terms of one
/// category, the part of the term before its slash.
/// </summary>
public sealed class TextBook
{
    private readonly ContentFolder _content;
    private readonly Dictionary<string, Dictionary<string, string>> _languages = [];
    private readonly SortedSet<string> _offered;
    private Dictionary<string, string> _terms = [];

    public TextBook(ContentFolder content)
    {
        _content = content;
        Grammar = new Grammar(content);
        _offered = new SortedSet<string>(content.List("texts/", ".json").Select(address => address.Split('/')[1]), StringComparer.Ordinal);
    }

    /// <summary>Raised after the language has changed; labels that show a term translate it again.</summary>
    public event Action? LanguageChanged;

    /// <summary>The codes of the languages that the player may choose, such as "en".</summary>
    public IReadOnlyCollection<string> Languages => _offered;

    public Grammar Grammar { get; }

    /// <summary>Empty until the first one is set.</summary>
    public string Language { get; private set; } = "";

    /// <summary>The text of a term in the current language, or null when it has none or an empty one.</summary>
    public string? Find(string term) => _terms.GetValueOrDefault(term) is { Length: > 0 } text ? text : null;

    public void SetLanguage(string language)
    {
        if (!_offered.Contains(language))
            throw Unknown.Name("language", language, _offered);
        if (language == Language)
            return;
        if (!_languages.TryGetValue(language, out var terms))
            _languages[language] = terms = Read(language);
        Language = language;
        _terms = terms;
        LanguageChanged?.Invoke();
    }

    /// <summary>A language stays in the content but is no longer offered.</summary>
    public void Disable(string language) => _offered.Remove(language);

    private Dictionary<string, string> Read(string language)
    {
        var all = new Dictionary<string, string>();
        foreach (var address in _content.List($"texts/{language}/", ".json"))
            foreach (var (term, text) in Json.Read<Dictionary<string, string>>(_content, address))
                if (!all.TryAdd(term, text))
                    throw new InvalidDataException($"{address}.json: the term «{term}» stands in another file already");
        return all;
    }
}

namespace MapRoom.Engine.Texts;

/// <summary>The words of all languages that the game offers, by term. Terms are looked up in the current language.</summary>
public sealed class TextBook
{
    /// <summary>Raised after the language has changed; labels that show a term translate it again.</summary>
    public event Action? LanguageChanged;

    public string Language { get; private set; } = "en";

    /// <summary>The text of a term, or null when it has none or an empty one.</summary>
    public string? Find(string term) => throw new NotImplementedException();

    public void SetLanguage(string language)
    {
        Language = language;
        LanguageChanged?.Invoke();
    }
}

namespace MapRoom.Framework;

/// <summary>The player's language, remembered for the next start.</summary>
public sealed class GameLanguage(TextBook texts, Store store) : BaseObject, IGameLanguage
{
    public const string LanguageKey = "LANGUAGE";

    public string currentLanguageCode => texts.Language;

    public void SetLanguage(string languageCode)
    {
        texts.SetLanguage(languageCode);
        store.Set(LanguageKey, languageCode);
    }
}

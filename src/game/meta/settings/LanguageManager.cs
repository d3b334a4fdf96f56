namespace MapRoom.Meta;

public sealed class LanguageManager(IGameLanguage gameLanguage) : BaseObject, ILanguageManager
{
    public static readonly string[] LangCodes = ["en", "ru", "fr", "de", "es", "pt-BR", "ko"];

    public event LanguageChangedDelegate? OnLanguageChanged;

    public string currentLanguageCode => gameLanguage.currentLanguageCode;

    /// <summary>An unknown language stands before the first one.</summary>
    public void ChangeLanguage()
    {
        var next = Array.IndexOf(LangCodes, gameLanguage.currentLanguageCode) + 1;
        gameLanguage.SetLanguage(LangCodes[next % LangCodes.Length]);
        OnLanguageChanged?.Invoke(gameLanguage.currentLanguageCode);
    }
}

namespace MapRoom.Meta;

public delegate void LanguageChangedDelegate(string languageCode);

public interface ILanguageManager
{
    event LanguageChangedDelegate OnLanguageChanged;

    string currentLanguageCode { get; }

    /// <summary>Goes on to the next language of the list.</summary>
    void ChangeLanguage();
}

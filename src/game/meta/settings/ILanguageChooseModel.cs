namespace MapRoom.Meta;

public interface ILanguageChooseModel
{
    string currentLanguage { get; }

    ILanguagesInfo GetLanguagesInfo();

    /// <summary>Restarts the game in the language.</summary>
    void ChangeLanguage(string languageCode);
}

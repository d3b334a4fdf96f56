namespace MapRoom.Meta;

public sealed class LanguageChooseModel(IGameLanguage gameLanguage, IGame game) : BaseObject, ILanguageChooseModel
{
    public string currentLanguage => gameLanguage.currentLanguageCode;

    public ILanguagesInfo GetLanguagesInfo() =>
        new LanguagesInfo([.. LanguageManager.LangCodes.Select(code =>
            new LanguageInfo(code, code == currentLanguage, code is "en" or "ru"))]);

    public void ChangeLanguage(string languageCode)
    {
        gameLanguage.SetLanguage(languageCode);
        game.RestartGame();
    }
}

namespace MapRoom.Meta;

public delegate void ApplyLanguageClickDelegate(string languageCode);

public interface ILanguageChooseView : IDisposable
{
    event ApplyLanguageClickDelegate OnApplyLanguage;

    void Show(ILanguagesInfo info);

    void Close();
}

namespace MapRoom.Meta;

public sealed class LanguageChooser : BaseObject, ILanguageChooser, IDisposable
{
    private readonly IGuiEngine _guiEngine;
    private readonly ILanguageChooseModel _model;
    private readonly LazyWindow<ILanguageChooseView> _window;

    public LanguageChooser(IGuiWidgetLoader guiWidgetLoader, IGuiEngine guiEngine, ILanguageChooseModel model)
    {
        (_guiEngine, _model) = (guiEngine, model);
        _window = new LazyWindow<ILanguageChooseView>(guiWidgetLoader, "prefabs/ui/widget/languages",
            view => view.OnApplyLanguage += code => TryApplyChosenLanguage(view, code));
    }

    public void Show() => _window.Use(view => view.Show(_model.GetLanguagesInfo()));

    public void Dispose() => _window.Dispose();

    private void TryApplyChosenLanguage(ILanguageChooseView view, string languageCode)
    {
        if (languageCode == _model.currentLanguage)
        {
            view.Close();
            return;
        }
        _guiEngine.ShowQuestionDialog("common/ID_CHANGE_LANGUAGE_QUESTION", localizeQuestion: true, accepted =>
        {
            if (accepted)
                _model.ChangeLanguage(languageCode);
        });
    }
}

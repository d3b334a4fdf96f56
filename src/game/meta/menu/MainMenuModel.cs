/*
 * Passes the menu's requests on to the language manager, the game exit and the dialogs, and keeps
 * no state of its own.
 */
namespace MapRoom.Meta;

public sealed class MainMenuModel(ILanguageManager languageManager, IGameExit gameExit, IGuiEngine guiEngine) : BaseObject, IMainMenuModel
{
    /// <summary>
    /// Handlers are attached to the language manager itself, so they stay there until they are
    /// removed.
    /// </summary>
    public event LanguageChangedDelegate OnLanguageChanged
    {
        add => languageManager.OnLanguageChanged += value;
        remove => languageManager.OnLanguageChanged -= value;
    }

    public string currentLanguageCode => languageManager.currentLanguageCode;

    public void ChangeLanguage() => languageManager.ChangeLanguage();

    public void LeaveGame() => gameExit.LeaveGame(confirm: true);

    public void ShowUnsupportedFeaturePopup() => guiEngine.ShowMessageDialog("common/ID_NOT_SUPPORTED_FEATURE", localizeMessage: true);
}

/*
 * What the main menu asks for: language, leaving and the unsupported-feature message.
 */
namespace MapRoom.Meta;

public interface IMainMenuModel
{
    event LanguageChangedDelegate OnLanguageChanged;

    void ChangeLanguage();

    string currentLanguageCode { get; }

    void LeaveGame();

    void ShowUnsupportedFeaturePopup();
}

namespace MapRoom.Meta;

public sealed class ChangeLanguageSettingsAction(ILanguageChooser languageChooser, IGameLanguage gameLanguage) : BaseObject, ISettingsAction
{
    public SettingsActionType actionType => SettingsActionType.ChangeLanguage;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        languageChooser.Show();
        completedCallback?.Invoke(settingsStateChanged: false);
    }

    public void SetUpSettingsInfo(SettingsInfo settingsInfo) => settingsInfo.currentLanguage = gameLanguage.currentLanguageCode;
}

namespace MapRoom.Meta;

public sealed class ShowInfoSettingsAction(IGuiEngine guiEngine) : BaseObject, ISettingsAction
{
    public SettingsActionType actionType => SettingsActionType.ShowInfo;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        guiEngine.ShowMessageDialog("common/ID_GAME_INFO", localizeMessage: true, closedCallback: null, GameVersion.text);
        completedCallback?.Invoke(settingsStateChanged: false);
    }
}

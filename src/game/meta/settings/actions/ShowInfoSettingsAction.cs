namespace MapRoom.Meta;

public sealed class ShowInfoSettingsAction(IGuiEngine guiEngine) : BaseObject, ISettingsAction
{
    public SettingsActionType actionType => SettingsActionType.ShowInfo;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        guiEngine.ShowMessageDialog("common/ID_GAME_INFO", true, null, GameVersion.text);
        completedCallback?.Invoke(false);
    }

    public void SetUpSettingsInfo(SettingsInfo settingsInfo)
    {
    }
}

namespace MapRoom.Meta;

public sealed class ShowInfoSettingsAction(IGuiEngine guiEngine) : BaseObject, ISettingsAction
{
    private const string Release = "R";

    public SettingsActionType actionType => SettingsActionType.ShowInfo;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        var version = typeof(ShowInfoSettingsAction).Assembly.GetName().Version!.ToString(3);
        guiEngine.ShowMessageDialog("common/ID_GAME_INFO", true, null, version + Release);
        completedCallback?.Invoke(false);
    }

    public void SetUpSettingsInfo(SettingsInfo settingsInfo)
    {
    }
}

namespace MapRoom.Meta;

public interface ISettingsModel
{
    SettingsInfo settingsInfo { get; }

    void PerformAction(SettingsActionType actionType, SettingsActionCompletedDelegate? completedCallback);
}

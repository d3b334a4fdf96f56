namespace MapRoom.Meta;

public delegate void SettingsActionCompletedDelegate(bool settingsStateChanged);

public interface ISettingsAction
{
    SettingsActionType actionType { get; }

    void Perform(SettingsActionCompletedDelegate? completedCallback);

    void SetUpSettingsInfo(SettingsInfo settingsInfo);
}

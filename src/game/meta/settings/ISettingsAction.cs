namespace MapRoom.Meta;

public delegate void SettingsActionCompletedDelegate(bool settingsStateChanged);

public interface ISettingsAction
{
    SettingsActionType actionType { get; }

    void Perform(SettingsActionCompletedDelegate? completedCallback);

    /// <summary>Not for an action that shows no state.</summary>
    void SetUpSettingsInfo(SettingsInfo settingsInfo) { }
}

namespace MapRoom.Meta;

public sealed class ChangeDecalsVisibilitySettingsAction(IDecalsVisibilityStateProvider decalsVisibilityStateProvider)
    : BaseObject, ISettingsAction
{
    public SettingsActionType actionType => SettingsActionType.ChangeDecalsVisibility;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        decalsVisibilityStateProvider.SwitchVisibilityState();
        completedCallback?.Invoke(settingsStateChanged: true);
    }

    public void SetUpSettingsInfo(SettingsInfo settingsInfo)
    {
        settingsInfo.decalsVisibilitySwitchAvailable = decalsVisibilityStateProvider.canSwitchDecalsVisibility;
        settingsInfo.areDecalsOn = decalsVisibilityStateProvider.areDecalsVisible;
    }
}

namespace MapRoom.Meta;

public sealed class SettingsModel : BaseObject, ISettingsModel
{
    private readonly OrderedDictionary<SettingsActionType, ISettingsAction> _settingsActions = [];

    public SettingsModel(IReadOnlyList<ISettingsAction> settingsActions)
    {
        foreach (var action in settingsActions)
            _settingsActions.Add(action.actionType, action);
    }

    public SettingsInfo settingsInfo
    {
        get
        {
            var info = new SettingsInfo();
            foreach (var action in _settingsActions.Values)
                action.SetUpSettingsInfo(info);
            return info;
        }
    }

    public void PerformAction(SettingsActionType actionType, SettingsActionCompletedDelegate? completedCallback) =>
        _settingsActions[actionType].Perform(completedCallback);
}

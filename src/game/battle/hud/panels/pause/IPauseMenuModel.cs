namespace MapRoom.Hud;

public interface IPauseMenuModel
{
    event PauseMenuSettingStateChangedDelegate OnSettingStateChanged;

    void ProcessMenuAction(PauseMenuAction menuAction);

    /// <summary>Which actions can be used now.</summary>
    IReadOnlyDictionary<PauseMenuAction, bool> actionsState { get; }

    /// <summary>Which settings are on.</summary>
    IReadOnlyDictionary<PauseMenuSetting, bool> settingsState { get; }
}

namespace MapRoom.Hud;

public delegate void FlagClickedDelegate();

/// <summary>Flag, date, resources, readiness and goal. Updated explicitly, in sync with the playback.</summary>
public interface IBattleHudInfoPanel
{
    event FlagClickedDelegate OnFlagClicked;

    void UpdateBattleHud();

    void UpdateUserReadiness();

    void UpdateUserResourcesAmount();

    void UpdateVictoryGoalCounter();

    /// <summary>For a replay, which the battle is ahead of.</summary>
    void ShowVictoryGoalCounter(string counterType, int value);
}

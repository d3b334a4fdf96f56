namespace MapRoom.Hud;

/// <summary>Flag, date, resources, readiness and goal. It changes only when told, in step with the playback.</summary>
public interface IBattleHudInfoPanel
{
    void UpdateBattleHud();

    void UpdateUserReadiness();

    void UpdateUserResourcesAmount();

    void UpdateVictoryGoalCounter();
}

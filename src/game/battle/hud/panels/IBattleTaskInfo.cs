namespace MapRoom.Hud;

/// <summary>What the victory goal still needs.</summary>
public interface IBattleTaskInfo
{
    Sprite? taskIcon { get; }

    string taskCounter { get; }

    string? messageHintId { get; }

    void VictoryGoalCounterChanged();
}

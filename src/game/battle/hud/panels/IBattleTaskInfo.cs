namespace MapRoom.Hud;

/// <summary>What the victory goal still needs.</summary>
public interface IBattleTaskInfo
{
    Sprite? taskIcon { get; }

    string taskCounter { get; }

    /// <summary>The term that says in a few words what the counter counts.</summary>
    string captionId { get; }

    string? messageHintId { get; }

    void VictoryGoalCounterChanged();
}

namespace MapRoom.Hud;

/// <summary>What the victory goal still needs.</summary>
public interface IBattleTaskInfo
{
    Sprite? taskIcon { get; }

    string taskCounter { get; }

    /// <summary>The localization term of the counter's caption.</summary>
    string captionId { get; }

    string? messageHintId { get; }

    void VictoryGoalCounterChanged();

    /// <summary>For a replay, which the battle is ahead of.</summary>
    void ShowCounter(string counterType, int value);
}

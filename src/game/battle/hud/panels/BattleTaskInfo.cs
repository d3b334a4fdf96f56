using MapRoom.Missions;

namespace MapRoom.Hud;

public sealed class BattleTaskInfo : BaseObject, IBattleTaskInfo
{
    private const string NothingToCount = "–";

    private readonly IEndGameTracker _endGameTracker;
    private readonly Sprite[] _tasksIcons;

    public BattleTaskInfo(IEndGameTracker endGameTracker, Sprite[] tasksIcons)
    {
        (_endGameTracker, _tasksIcons) = (endGameTracker, tasksIcons);
        endGameTracker.UpdateVictoryCounter();
        VictoryGoalCounterChanged();
    }

    /// <summary>Null when the counter has no icon.</summary>
    public Sprite? taskIcon { get; private set; }

    public string taskCounter { get; private set; } = "";

    public string captionId { get; private set; } = "";

    public string? messageHintId { get; private set; }

    public void VictoryGoalCounterChanged()
    {
        if (_endGameTracker.userFailedBattle) // what was left to do stays on the screen behind the verdict
            return;
        ShowCounter(_endGameTracker.victoryGoalCounterType, _endGameTracker.victoryGoalCounterValue);
        if (_endGameTracker.userWonBattle)
            (captionId, messageHintId) = ("battle/ID_BATTLE_HUD_GOALS_REACHED", "battle/ID_BATTLE_HUD_GOALS_REACHED_INFO");
        else if (_endGameTracker.lostGoalReasonId is { } reasonId)
            (captionId, taskCounter, messageHintId) = ("battle/ID_BATTLE_HUD_GOALS_LOST", NothingToCount, reasonId);
    }

    public void ShowCounter(string counterType, int value)
    {
        var iconName = $"task-{counterType.ToLowerInvariant()}";
        if (taskIcon?.name != iconName)
            taskIcon = _tasksIcons.FindSprite(iconName);
        taskCounter = value.ToText();
        captionId = $"battle/ID_BATTLE_HUD_{counterType.ToUpperInvariant()}";
        messageHintId = $"{captionId}_INFO";
    }
}

namespace MapRoom.Missions;

public sealed class VictoryModel(
    IVictoryRewardSaver victoryRewardSaver, IEndGameController endGameController, IBattleProgressStorage battleProgressStorage,
    IEndGameTracker endGameTracker, IInterpreter interpreter)
    : BaseObject, IVictoryModel
{
    private bool _hasLeft;

    public event UserLeftWonBattleDelegate? OnUserLeftWonBattle;

    public int victoryIPReward => victoryRewardSaver.ipReward;

    public int victoryExpReward => victoryRewardSaver.expReward;

    /// <summary>The deadline's own text says that there was no victory in time, but there was.</summary>
    public string? closedReason => endGameTracker switch
    {
        { userFailedBattle: false } => null,
        { isTimeOver: true } => interpreter.Translate("battle/ID_MISSION_TIME_OVER"),
        _ => endGameTracker.defeatReason ?? interpreter.Translate("battle/ID_DEFEAT_WITHOUT_LAND"),
    };

    /// <summary>A second click must not pay the rewards again.</summary>
    public void LeaveBattle()
    {
        if (_hasLeft)
            return;
        _hasLeft = true;
        victoryRewardSaver.SaveReward();
        OnUserLeftWonBattle?.Invoke();
        battleProgressStorage.Clear();
        endGameController.Show(isVictory: true);
    }
}

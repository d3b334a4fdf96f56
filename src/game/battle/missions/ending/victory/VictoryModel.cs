namespace MapRoom.Missions;

public sealed class VictoryModel(
    IVictoryRewardSaver victoryRewardSaver, IEndGameController endGameController, IBattleProgressStorage battleProgressStorage,
    IEndGameTracker endGameTracker, IBattleConfig battleConfig, IInterpreter interpreter)
    : BaseObject, IVictoryModel
{
    private bool _isPaid, _hasLeft;

    public event UserLeftWonBattleDelegate? OnUserLeftWonBattle;

    public int victoryIPReward => victoryRewardSaver.ipReward;

    public int victoryExpReward => victoryRewardSaver.expReward;

    /// <summary>The deadline's own text says that there was no victory in time, but there was.</summary>
    public string? closedReason => endGameTracker switch
    {
        { userFailedBattle: false } => battleConfig.isDiplomacyActive ? null : interpreter.Translate("tutorial/ID_COMPLETED"),
        { isTimeOver: true } => interpreter.Translate("battle/ID_MISSION_TIME_OVER"),
        _ => endGameTracker.defeatReason ?? interpreter.Translate("battle/ID_DEFEAT_WITHOUT_LAND"),
    };

    public void TakeReward()
    {
        if (_isPaid)
            return;
        _isPaid = true;
        victoryRewardSaver.SaveReward();
        Failsafe.Raise(OnUserLeftWonBattle, static listener => listener());
        battleProgressStorage.Clear();
    }

    /// <summary>If the payment fails, the stored battle stays, and its victory can be paid at the next start.</summary>
    public void LeaveBattle()
    {
        if (_hasLeft)
            return;
        _hasLeft = true;
        Failsafe.Run("the reward for a victory", TakeReward);
        endGameController.Show(isVictory: true);
    }
}

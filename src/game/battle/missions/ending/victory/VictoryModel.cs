namespace MapRoom.Missions;

public sealed class VictoryModel(
    IVictoryRewardSaver victoryRewardSaver, IEndGameController endGameController, IBattleProgressStorage battleProgressStorage,
    IEndGameTracker endGameTracker, IBattleConfig battleConfig)
    : BaseObject, IVictoryModel
{
    private bool _isPaid, _hasLeft;

    public event UserLeftWonBattleDelegate? OnUserLeftWonBattle;

    public int victoryIPReward => victoryRewardSaver.ipReward;

    public int victoryExpReward => victoryRewardSaver.expReward;

    public string? closedReasonId => (endGameTracker.userFailedBattle, battleConfig.isDiplomacyActive) switch
    {
        (true, _) => "battle/ID_WON_BATTLE_CLOSED",
        (false, false) => "tutorial/ID_COMPLETED",
        _ => null,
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

namespace MapRoom.Missions;

public sealed class VictoryModel(
    IVictoryRewardSaver victoryRewardSaver, IEndGameController endGameController, IBattleProgressStorage battleProgressStorage)
    : BaseObject, IVictoryModel
{
    private bool _hasLeft;

    public event UserLeftWonBattleDelegate? OnUserLeftWonBattle;

    public int victoryIPReward => victoryRewardSaver.ipReward;

    public int victoryExpReward => victoryRewardSaver.expReward;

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

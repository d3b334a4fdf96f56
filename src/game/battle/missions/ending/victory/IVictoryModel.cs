namespace MapRoom.Missions;

public delegate void UserLeftWonBattleDelegate();

public interface IVictoryModel
{
    event UserLeftWonBattleDelegate OnUserLeftWonBattle;

    int victoryIPReward { get; }

    int victoryExpReward { get; }

    /// <summary>The term that says why the won battle cannot be continued; null when it can.</summary>
    string? closedReasonId { get; }

    /// <summary>Pays the victory and ends the stored battle, once.</summary>
    void TakeReward();

    void LeaveBattle();
}

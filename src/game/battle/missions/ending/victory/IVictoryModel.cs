namespace MapRoom.Missions;

public delegate void UserLeftWonBattleDelegate();

public interface IVictoryModel
{
    event UserLeftWonBattleDelegate OnUserLeftWonBattle;

    int victoryIPReward { get; }

    int victoryExpReward { get; }

    /// <summary>Why the won battle cannot be continued; null when it can.</summary>
    string? closedReason { get; }

    /// <summary>Pays the victory and ends the stored battle, once.</summary>
    void TakeReward();

    void LeaveBattle();
}

namespace MapRoom.Missions;

public delegate void UserLeftWonBattleDelegate();

public interface IVictoryModel
{
    event UserLeftWonBattleDelegate OnUserLeftWonBattle;

    int victoryIPReward { get; }

    int victoryExpReward { get; }

    void LeaveBattle();
}

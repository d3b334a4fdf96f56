namespace MapRoom.Missions;

public delegate void UserLeftGameDelegate();
public delegate void UserContinuedGameDelegate();

public interface IVictoryView
{
    event UserLeftGameDelegate OnGameLeft;
    event UserContinuedGameDelegate OnContinue;

    void Show(IVictoryRewardInfo victoryRewardInfo);
}

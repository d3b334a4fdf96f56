namespace MapRoom.Missions;

public delegate void EndGameViewShown(bool isVictory);

/// <summary>The summary that closes every battle.</summary>
public interface IEndGameController
{
    event EndGameViewShown OnShown;

    void Show(bool isVictory);
}

namespace MapRoom.Hud;

public delegate void UserTriesEndTurn(bool hasUnusedDivisions);

/// <summary>Ends the user's turn, after a question when divisions stand idle.</summary>
public interface IUserTurnEndProcessor
{
    event UserTriesEndTurn OnTryEndTurn;

    void FinishUserTurn();
}

namespace MapRoom.Framework;

public interface IGameExit
{
    /// <summary>Quits at once, or after the player has said yes.</summary>
    void LeaveGame(bool confirm);
}

namespace MapRoom.Hud;

/// <summary>Handles one entry of the pause menu.</summary>
public interface IPauseMenuActionHandler
{
    PauseMenuAction supportedAction { get; }

    bool actionAvailable { get; }

    void Process();
}

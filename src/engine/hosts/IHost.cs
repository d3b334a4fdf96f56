namespace MapRoom.Engine.Hosts;

/// <summary>What the program around the game can do for it.</summary>
public interface IHost
{
    /// <summary>Ends the program after this frame. Everything is saved before.</summary>
    void Quit(int exitCode = 0);

    /// <summary>Shows a page in the player's browser.</summary>
    void OpenPage(Uri page);

    void KeepScreenOn(bool isOn);
}

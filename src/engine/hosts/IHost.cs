namespace MapRoom.Engine.Hosts;

/// <summary>What the program around the game can do for it.</summary>
public interface IHost
{
    /// <summary>The language of the player's system, such as "ru"; empty when it does not say.</summary>
    string SystemLanguage { get; }

    /// <summary>
    /// Whether time is the host's own: frames then pass as fast as the processor allows, and work in the background is
    /// waited for, so that a run repeats itself.
    /// </summary>
    bool HasOwnTime { get; }

    /// <summary>Ends the program after this frame. Everything is saved before.</summary>
    void Quit(int exitCode = 0);

    /// <summary>Shows a page in the player's browser.</summary>
    void OpenPage(Uri page);

    void KeepScreenOn(bool isOn);
}

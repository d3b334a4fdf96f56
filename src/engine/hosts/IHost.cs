namespace MapRoom.Engine.Hosts;

/// <summary>The platform services that the game needs from its host.</summary>
public interface IHost
{
    /// <summary>The language of the player's system, such as "ru"; empty when it does not say.</summary>
    string SystemLanguage { get; }

    /// <summary>
    /// Whether the clock is simulated. Frames then run as fast as possible and background work is awaited, so that runs are
    /// deterministic.
    /// </summary>
    bool HasOwnTime { get; }

    /// <summary>The display's size in pixels, if the window does not fit on it; else null.</summary>
    (int Width, int Height)? SmallDisplay { get; }

    /// <summary>Ends the program after this frame. Everything is saved before.</summary>
    void Quit(int exitCode = 0);

    /// <summary>Shows a page in the player's browser.</summary>
    void OpenPage(Uri page);

    void KeepScreenOn(bool isOn);
}

namespace MapRoom.Engine.Hosts;

/// <summary>A native SDL message box, for errors when the game has no window.</summary>
public static class MessageBox
{
    private const uint ErrorIcon = 0x10;

    /// <summary>Blocks until it is dismissed; returns at once where it cannot be shown.</summary>
    public static void Show(string title, string message)
    {
        try
        {
            _ = Sdl.ShowMessageBox(ErrorIcon, title, message, window: 0);
        }
        catch (DllNotFoundException)
        {
            // The message was also written to the console.
        }
    }
}

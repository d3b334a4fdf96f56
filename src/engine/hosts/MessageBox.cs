namespace MapRoom.Engine.Hosts;

/// <summary>Tells the player something when there is no window to tell it in.</summary>
public static class MessageBox
{
    private const uint ErrorIcon = 0x10;

    /// <summary>Returns after the player has read it, at once where nothing can be shown.</summary>
    public static void Show(string title, string message)
    {
        try
        {
            _ = Sdl.ShowMessageBox(ErrorIcon, title, message, 0);
        }
        catch (DllNotFoundException)
        {
            // The console has it too.
        }
    }
}

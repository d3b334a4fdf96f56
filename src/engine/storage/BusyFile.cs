namespace MapRoom.Engine.Storage;

/// <summary>Renames a file though another program may be reading it.</summary>
public static class BusyFile
{
    private const int MaxAttempts = 30;
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    /// <summary>
    /// Replaces the target. Windows refuses this while a virus scanner or a backup reads one of the two files, so it is tried for three
    /// seconds: call it in the background.
    /// </summary>
    public static void Move(string source, string target)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                File.Move(source, target, overwrite: true);
                return;
            }
            catch (Exception error) when (attempt < MaxAttempts && error is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(Pause);
            }
        }
    }
}

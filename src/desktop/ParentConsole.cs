using System.Runtime.InteropServices;

namespace MapRoom.Desktop;

/// <summary>A Windows GUI program has no console, so the usage text and errors would go nowhere.</summary>
internal static partial class ParentConsole
{
    private const int ParentProcess = -1;

    /// <summary>
    /// Call it before the first use of <see cref="Console"/>. It does nothing when the game was started from the desktop.
    /// </summary>
    public static void Attach()
    {
        if (OperatingSystem.IsWindows())
            _ = AttachConsole(ParentProcess);
    }

    [LibraryImport("kernel32.dll")]
    private static partial int AttachConsole(int processId);
}

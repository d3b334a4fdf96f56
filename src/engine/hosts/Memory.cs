using System.Runtime.InteropServices;

namespace MapRoom.Engine.Hosts;

/// <summary>Returns what the game no longer uses to the system.</summary>
public static partial class Memory
{
    private const string CLibrary = "libc";

    /// <summary>Takes some tenths of a second: for moments when the player waits anyway.</summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        if (OperatingSystem.IsLinux())
            TrimHeap();
    }

    /// <summary>On Linux, what graphics drivers free stays with the process: some 10 MB for each battle, until it is trimmed.</summary>
    private static void TrimHeap()
    {
        try
        {
            _ = Trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // C libraries without this call return memory by themselves.
        }
    }

    [LibraryImport(CLibrary, EntryPoint = "malloc_trim")]
    private static partial int Trim(nint padding);
}

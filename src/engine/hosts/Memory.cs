using System.Runtime.InteropServices;

namespace MapRoom.Engine.Hosts;

/// <summary>Returns what the game no longer uses to the system.</summary>
public static partial class Memory
{
    private const string CLibrary = "libc";
    private const int LargeBlockOption = -3, KeptOption = -1; // M_MMAP_THRESHOLD, M_TRIM_THRESHOLD
    private const int LargeBlock = 2 << 20;

    /// <summary>
    /// On Linux each thread that has once unpacked a large picture would keep its memory, out of reach of
    /// <see cref="GiveBack"/>. Call it once at the start.
    /// </summary>
    public static void KeepLargeBlocksApart()
    {
        if (OperatingSystem.IsLinux())
            AskCLibrary(static () => SetOption(LargeBlockOption, LargeBlock) & SetOption(KeptOption, 4 * LargeBlock));
    }

    /// <summary>Takes some tenths of a second: for moments when the player waits anyway.</summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        if (OperatingSystem.IsLinux())
            AskCLibrary(static () => Trim(0)); // what graphics drivers free stays with the process: some 10 MB for each battle
    }

    private static void AskCLibrary(Func<int> call)
    {
        try
        {
            _ = call();
        }
        catch (EntryPointNotFoundException)
        {
            // C libraries without these calls return memory by themselves.
        }
    }

    [LibraryImport(CLibrary, EntryPoint = "malloc_trim")]
    private static partial int Trim(nint padding);

    [LibraryImport(CLibrary, EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}

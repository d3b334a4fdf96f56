using System.Runtime.InteropServices;

namespace MapRoom.Engine.Hosts;

/// <summary>Returns unused managed and native memory to the operating system.</summary>
public static partial class Memory
{
    private const string CLibrary = "libc";
    private const int LargeBlockOption = -3, KeptOption = -1; // M_MMAP_THRESHOLD, M_TRIM_THRESHOLD
    private const int LargeBlock = 2 << 20;

    /// <summary>
    /// glibc keeps a per-thread arena after decoding a large picture, which <see cref="ReturnToSystem"/> cannot free. A fixed mmap
    /// threshold prevents that. Call it once at start-up.
    /// </summary>
    public static void FixMmapThreshold()
    {
        if (OperatingSystem.IsLinux())
            AskCLibrary(static () => SetOption(LargeBlockOption, LargeBlock) & SetOption(KeptOption, 4 * LargeBlock));
    }

    /// <summary>A compacting GC that takes some tenths of a second; call it while the player waits anyway.</summary>
    public static void ReturnToSystem()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        if (OperatingSystem.IsLinux())
            AskCLibrary(static () => Trim(0)); // malloc keeps what the graphics driver frees: about 10 MB per battle
    }

    private static void AskCLibrary(Func<int> call)
    {
        try
        {
            _ = call();
        }
        catch (EntryPointNotFoundException)
        {
            // Not glibc: there is nothing to tune.
        }
    }

    [LibraryImport(CLibrary, EntryPoint = "malloc_trim")]
    private static partial int Trim(nint padding);

    [LibraryImport(CLibrary, EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}

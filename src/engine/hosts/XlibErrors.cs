using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Hosts;

/// <summary>
/// Xlib's own error handler ends the process, so that SDL could not report a graphics driver that does not load.
/// </summary>
internal static unsafe partial class XlibErrors
{
    private const int CodeOffset = 32; // in XErrorEvent on 64 bits

    public static void OnlyLog() => SetErrorHandler(&Report);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Report(nint display, byte* error)
    {
        Log.Warning($"Xlib error {error[CodeOffset]} in request {error[CodeOffset + 1]}.{error[CodeOffset + 2]}");
        return 0;
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    private static partial nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, byte*, int> handler);
}

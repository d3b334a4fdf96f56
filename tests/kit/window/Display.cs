using System.Drawing;
using System.Runtime.InteropServices;

namespace MapRoom.Tests.Kit;

/// <summary>The X11 display of a game window: screenshots and mouse input.</summary>
public sealed unsafe partial class Display : IDisposable
{
    private const string Windows = "libX11.so.6", Devices = "libXtst.so.6";
    private const int PicturesOfPixels = 2, LeftButton = 1, MiddleButton = 2, CurrentScreen = -1;

    private static readonly TimeSpan ResetTime = TimeSpan.FromSeconds(10);

    private nint _display;

    /// <summary>An X server resets when its last client disconnects, and refuses new connections meanwhile.</summary>
    public Display()
    {
        if (!SpinWait.SpinUntil(() => (_display = Open(null)) != 0, ResetTime))
            throw new InvalidOperationException($"There is no display {Environment.GetEnvironmentVariable("DISPLAY")}");
    }

    public Snapshot Look(int width, int height)
    {
        var image = GetImage(_display, DefaultRootWindow(_display), 0, 0, (uint)width, (uint)height, nuint.MaxValue, PicturesOfPixels);
        if (image == null)
            throw new InvalidOperationException($"The display shows less than {width}x{height} pixels");
        var pixels = new ReadOnlySpan<int>(image->Data, width * height).ToArray();
        _ = DestroyImage(image);
        return new Snapshot(width, height, pixels);
    }

    public void MoveMouse(Point pixel) => Send(MoveMouse(_display, CurrentScreen, pixel.X, pixel.Y, 0));

    public void Press() => Send(ChangeButton(_display, LeftButton, 1, 0));

    public void Release() => Send(ChangeButton(_display, LeftButton, 0, 0));

    public void ClickMiddleButton()
    {
        Send(ChangeButton(_display, MiddleButton, 1, 0));
        Send(ChangeButton(_display, MiddleButton, 0, 0));
    }

    /// <summary>Resizes the window under the mouse, as dragging its corner would.</summary>
    public void ResizeWindow(int width, int height)
    {
        _ = FindMouse(_display, DefaultRootWindow(_display), out _, out var window, out _, out _, out _, out _, out _);
        _ = ResizeWindow(_display, window, (uint)width, (uint)height);
        _ = Synchronise(_display, 0);
    }

    public void Dispose() => _ = Close(_display);

    private void Send(int isDone)
    {
        if (isDone == 0)
            throw new InvalidOperationException("The display does not let tests move the mouse");
        _ = Synchronise(_display, 0);
    }

    [LibraryImport(Windows, EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Open(string? name);

    [LibraryImport(Windows, EntryPoint = "XCloseDisplay")]
    private static partial int Close(nint display);

    [LibraryImport(Windows, EntryPoint = "XDefaultRootWindow")]
    private static partial nuint DefaultRootWindow(nint display);

    [LibraryImport(Windows, EntryPoint = "XSync")]
    private static partial int Synchronise(nint display, int discard);

    [LibraryImport(Windows, EntryPoint = "XGetImage")]
    private static partial Image* GetImage(nint display, nuint window, int x, int y, uint width, uint height, nuint planes, int format);

    [LibraryImport(Windows, EntryPoint = "XDestroyImage")]
    private static partial int DestroyImage(Image* image);

    [LibraryImport(Windows, EntryPoint = "XQueryPointer")]
    private static partial int FindMouse(
        nint display, nuint window, out nuint root, out nuint child, out int rootX, out int rootY, out int x, out int y, out uint buttons);

    [LibraryImport(Windows, EntryPoint = "XResizeWindow")]
    private static partial int ResizeWindow(nint display, nuint window, uint width, uint height);

    [LibraryImport(Devices, EntryPoint = "XTestFakeMotionEvent")]
    private static partial int MoveMouse(nint display, int screen, int x, int y, nuint delay);

    [LibraryImport(Devices, EntryPoint = "XTestFakeButtonEvent")]
    private static partial int ChangeButton(nint display, uint button, int isDown, nuint delay);

    /// <summary>The leading fields of Xlib's XImage.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Image
    {
        public int Width;
        public int Height;
        public int Offset;
        public int Format;
        public void* Data;
    }
}

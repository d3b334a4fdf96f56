using MapRoom.Engine.Hosts;

namespace MapRoom.Engine.Graphics;

/// <summary>OpenGL functions that MonoGame does not expose.</summary>
public static unsafe class Driver
{
    private static readonly delegate* unmanaged<void> Flush = (delegate* unmanaged<void>)Sdl.FindOpenGlFunction("glFlush");

    /// <summary>
    /// Calls glFlush. A software rasteriser then fills pixels on its worker threads while this one builds the next triangles.
    /// </summary>
    public static void StartDrawing() => Flush();
}

using MapRoom.Engine.Hosts;

namespace MapRoom.Engine.Graphics;

/// <summary>What the window library does not pass on to the graphics driver.</summary>
public static unsafe class Driver
{
    private static readonly delegate* unmanaged<void> Flush = (delegate* unmanaged<void>)Sdl.FindOpenGlFunction("glFlush");

    /// <summary>
    /// Starts on what has been drawn so far. Where the processor draws, its other cores then fill those pixels while this one
    /// places the next triangles.
    /// </summary>
    public static void StartDrawing() => Flush();
}

using MapRoom.Engine.Hosts;

namespace MapRoom.Engine.Graphics;

/// <summary>OpenGL functions that MonoGame does not expose.</summary>
public static unsafe class Driver
{
    private const uint TotalKilobytes = 0x9048; // GL_GPU_MEMORY_INFO_TOTAL_AVAILABLE_MEMORY_NVX
    private static readonly delegate* unmanaged<void> Flush = (delegate* unmanaged<void>)Sdl.FindOpenGlFunction("glFlush");

    /// <summary>
    /// Calls glFlush. A software rasteriser then fills pixels on its worker threads while this one builds the next triangles.
    /// </summary>
    public static void StartDrawing() => Flush();

    /// <summary>The graphics memory, or null: OpenGL tells it only through an extension.</summary>
    public static int? FindMegabytes()
    {
        if (!Sdl.HasOpenGlExtension("GL_NVX_gpu_memory_info"))
            return null;
        var kilobytes = 0;
        ((delegate* unmanaged<uint, int*, void>)Sdl.FindOpenGlFunction("glGetIntegerv"))(TotalKilobytes, &kilobytes);
        return kilobytes > 0 ? kilobytes / 1024 : null;
    }
}

using System.Diagnostics;
using MapRoom.Engine.Hosts;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Desktop;

/// <summary>Saves one picture of the running game, so many seconds after the first frame, and ends it.</summary>
internal sealed class Screenshot
{
    private readonly WindowHost _window;
    private readonly string _file;
    private readonly TimeSpan _after;
    private long? _start;

    public Screenshot(WindowHost window, string file, float afterSeconds)
    {
        (_window, _file, _after) = (window, file, TimeSpan.FromSeconds(afterSeconds));
        window.FrameDrawn += SaveInTime;
    }

    private void SaveInTime()
    {
        _start ??= Stopwatch.GetTimestamp();
        if (Stopwatch.GetElapsedTime(_start.Value) < _after)
            return;
        _window.FrameDrawn -= SaveInTime;
        Save(_window.GraphicsDevice);
        _window.Quit();
    }

    private void Save(GraphicsDevice device)
    {
        var size = device.PresentationParameters;
        var pixels = new Color[size.BackBufferWidth * size.BackBufferHeight];
        device.GetBackBufferData(pixels);
        for (var i = 0; i < pixels.Length; i++)
            pixels[i].A = byte.MaxValue;
        using var texture = new Texture2D(device, size.BackBufferWidth, size.BackBufferHeight);
        texture.SetData(pixels);
        using var file = File.Create(_file);
        texture.SaveAsPng(file, texture.Width, texture.Height);
    }
}

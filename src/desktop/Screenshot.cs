using System.Diagnostics;
using MapRoom.Engine.Hosts;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Desktop;

/// <summary>Saves one picture of the running game after a delay, and ends the program.</summary>
internal sealed class Screenshot(WindowHost window, string file, TimeSpan delay)
{
    private long? _start;

    /// <summary>The delay counts from the first call.</summary>
    public void Update()
    {
        _start ??= Stopwatch.GetTimestamp();
        if (Stopwatch.GetElapsedTime(_start.Value) < delay)
            return;
        try
        {
            Save(window.GraphicsDevice);
            window.Quit();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The picture cannot be saved: {error.Message}");
            window.Quit(exitCode: 1);
        }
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
        using var stream = File.Create(file);
        texture.SaveAsPng(stream, texture.Width, texture.Height);
    }
}

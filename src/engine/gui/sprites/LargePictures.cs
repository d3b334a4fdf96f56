using MapRoom.Engine.Assets;
using Microsoft.Xna.Framework.Graphics;
using StbImageSharp;

namespace MapRoom.Engine.Gui;

/// <summary>Backdrops and other pictures that are too large for the atlas. Each is loaded once, in the background.</summary>
public sealed class LargePictures(ContentFolder content, GraphicsDevice? device) : IDisposable
{
    private const string Folder = "sprites/art/", Extension = ".jpg";
    private readonly Dictionary<string, Task<ImageResult>> _loading = [];
    private readonly Dictionary<string, Texture2D> _loaded = [];

    /// <summary>Starts the load and returns null until it is done. Always null on the headless host.</summary>
    public Texture2D? Find(string name)
    {
        if (name == "" || device == null)
            return null;
        if (_loaded.TryGetValue(name, out var texture))
            return texture;
        if (!_loading.TryGetValue(name, out var loading))
            _loading[name] = loading = Load(content.Get(Folder + name, Extension));
        return loading.IsCompleted ? Keep(name, loading.Result, device) : null;
    }

    public void Dispose()
    {
        foreach (var texture in _loaded.Values)
            texture.Dispose();
    }

    private static Task<ImageResult> Load(string path) => Task.Run(() =>
    {
        using var file = File.OpenRead(path);
        return ImageResult.FromStream(file, ColorComponents.RedGreenBlueAlpha);
    });

    private Texture2D Keep(string name, ImageResult image, GraphicsDevice owner)
    {
        var texture = new Texture2D(owner, image.Width, image.Height);
        texture.SetData(image.Data);
        _loading.Remove(name);
        return _loaded[name] = texture;
    }
}

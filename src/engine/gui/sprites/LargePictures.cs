using MapRoom.Engine.Assets;
using MapRoom.Engine.Graphics;
using MapRoom.Engine.Texts;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Gui;

/// <summary>Backdrops and other pictures that are too large for the atlas. Each is loaded once for a language, in the background.</summary>
public sealed class LargePictures(ContentFolder content, TextBook texts, GraphicsDevice? device) : IDisposable
{
    private readonly Dictionary<(string Name, string Language), Task<PixelPicture>> _loading = [];
    private readonly Dictionary<(string Name, string Language), Texture2D> _loaded = [];

    /// <summary>Starts the load and returns null until it is done. Always null on the headless host.</summary>
    public Texture2D? Find(string name)
    {
        if (name == "" || device == null)
            return null;
        var picture = (name, texts.Language);
        if (_loaded.TryGetValue(picture, out var texture))
            return texture;
        if (!_loading.TryGetValue(picture, out var loading))
            _loading[picture] = loading = Load(content.GetArt(name, texts.Language));
        return loading.IsCompleted ? Keep(picture, loading.Result, device) : null;
    }

    public void Dispose()
    {
        foreach (var texture in _loaded.Values)
            texture.Dispose();
    }

    private static Task<PixelPicture> Load(string path) => Task.Run(() => PixelPicture.Read(File.ReadAllBytes(path)));

    private Texture2D Keep((string Name, string Language) picture, PixelPicture image, GraphicsDevice owner)
    {
        var texture = new Texture2D(owner, image.Width, image.Height);
        texture.SetData(image.Pixels);
        _loading.Remove(picture);
        return _loaded[picture] = texture;
    }
}

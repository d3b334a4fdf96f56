using FontStashSharp;

namespace MapRoom.Engine.Graphics;

/// <summary>One font for pictures of the world, in any size. Its letters are made when they are first drawn.</summary>
public sealed class Letters : IDisposable
{
    private readonly FontSystem _fonts;

    public Letters(byte[] font, int textureSize)
    {
        _fonts = new FontSystem(new FontSystemSettings { TextureWidth = textureSize, TextureHeight = textureSize });
        _fonts.AddFont(font);
    }

    /// <summary>Whole pixels only: each size takes room of its own.</summary>
    public SpriteFontBase OfSize(float pixels) => _fonts.GetFont(MathF.Round(pixels));

    /// <summary>The font library leaves its textures to whoever asked for them.</summary>
    public void Dispose()
    {
        foreach (var atlas in _fonts.Atlases)
            atlas.Texture?.Dispose();
        _fonts.Dispose();
    }
}

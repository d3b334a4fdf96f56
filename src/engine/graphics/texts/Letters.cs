using FontStashSharp;

namespace MapRoom.Engine.Graphics;

/// <summary>A font for text in the world, in any size. Glyphs are rasterised on first use.</summary>
public sealed class Letters : IDisposable
{
    private readonly FontSystem _fonts;

    public Letters(byte[] font, int textureSize)
    {
        _fonts = new FontSystem(new FontSystemSettings { TextureWidth = textureSize, TextureHeight = textureSize });
        _fonts.AddFont(font);
    }

    /// <summary>Whole pixels only, since each size takes its own room in the glyph cache.</summary>
    public SpriteFontBase OfSize(float pixels) => _fonts.GetFont(MathF.Round(pixels));

    /// <summary>FontStashSharp does not dispose its atlas textures.</summary>
    public void Dispose()
    {
        foreach (var atlas in _fonts.Atlases)
            atlas.Texture?.Dispose();
        _fonts.Dispose();
    }
}

using FontStashSharp;
using FontStashSharp.Interfaces;
using FontStashSharp.Rasterizers.StbTrueTypeSharp;
using StbTrueTypeSharp;

namespace MapRoom.Engine.Gui;

/// <summary>Wraps a font file for FontStashSharp, adding line height, tracking and the style sheet's way of measuring sizes.</summary>
internal sealed class Typeface : IFontLoader, IFontSource
{
    private const float Fine = 64;
    private static readonly byte[] Strengthened = [.. Enumerable.Range(0, 256).Select(edge => (byte)(255 * MathF.Pow(edge / 255f, 0.8f)))];
    private readonly Dictionary<float, FontRole> _roles;
    private readonly float _scale, _libraryPerStyleSize;
    private readonly IFontSource _file;
    private readonly FontSystem _system;

    /// <summary>It is never kerned: between a full stop and a Y or a T, the fonts would take it away.</summary>
    private readonly int? _space;

    public Typeface(string path, IEnumerable<FontRole> roles, float scale)
    {
        _scale = scale;
        _roles = roles.ToDictionary(role => role.Size * scale);
        var bytes = File.ReadAllBytes(path);
        var info = StbTrueType.CreateFont(bytes, 0);
        _libraryPerStyleSize = StbTrueType.stbtt_ScaleForMappingEmToPixels(info, 1) / StbTrueType.stbtt_ScaleForPixelHeight(info, 1);
        _file = new StbTrueTypeSharpLoader(new StbTrueTypeSharpSettings()).Load(bytes);
        _space = _file.GetGlyphId(' ');
        _system = new FontSystem(new FontSystemSettings { FontLoader = this });
        _system.AddFont(bytes);
    }

    public SpriteFontBase Font(FontRole role) => _system.GetFont(role.Size * _scale);

    public IFontSource Load(byte[] data) => this;

    public int? GetGlyphId(int codepoint) => _file.GetGlyphId(codepoint == Markup.BoundStop ? '.' : codepoint);

    /// <summary>The letters stand in the middle of their line.</summary>
    public void GetMetricsForSize(float fontSize, out int ascent, out int descent, out int lineHeight)
    {
        _file.GetMetricsForSize(fontSize * _libraryPerStyleSize, out ascent, out descent, out _);
        lineHeight = (int)MathF.Round(_roles[fontSize].Line * _scale);
        ascent += (int)MathF.Round((lineHeight - (ascent - descent)) / 2f + _roles[fontSize].Drop * _scale);
    }

    public void GetGlyphMetrics(int glyphId, float fontSize, out int advance, out int x0, out int y0, out int x1, out int y1) =>
        _file.GetGlyphMetrics(glyphId, fontSize * _libraryPerStyleSize, out advance, out x0, out y0, out x1, out y1);

    /// <summary>Boosts the coverage of edge pixels; small glyphs look thin otherwise.</summary>
    public void RasterizeGlyphBitmap(int glyphId, float fontSize, byte[] buffer, int startIndex, int outWidth, int outHeight, int outStride)
    {
        _file.RasterizeGlyphBitmap(glyphId, fontSize * _libraryPerStyleSize, buffer, startIndex, outWidth, outHeight, outStride);
        for (var y = 0; y < outHeight; y++)
            foreach (ref var edge in buffer.AsSpan(startIndex + y * outStride, outWidth))
                edge = Strengthened[edge];
    }

    /// <summary>
    /// FontStashSharp rounds each glyph's advance. The remainder is added back as kerning, or long words come out too short.
    /// </summary>
    public int GetGlyphKernAdvance(int previousGlyphId, int glyphId, float fontSize)
    {
        GetGlyphMetrics(previousGlyphId, fontSize, out var rounded, out _, out _, out _, out _);
        GetGlyphMetrics(previousGlyphId, fontSize * Fine, out var width, out _, out _, out _, out _);
        var kerning = previousGlyphId == _space || glyphId == _space
            ? 0
            : _file.GetGlyphKernAdvance(previousGlyphId, glyphId, fontSize * Fine * _libraryPerStyleSize);
        return (int)MathF.Round((width + kerning) / Fine + _roles[fontSize].Tracking * _scale) - rounded;
    }

    public void Dispose() => _file.Dispose();
}

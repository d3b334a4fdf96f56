/*
 * Lays out words as textured quads on the terrain and draws them as one mesh. Add stores the
 * word's frame in fields and asks the font to draw; the font calls back DrawQuad for its glyphs,
 * and Place turns their pixel corners into world vertices. The quads gather in the builder until
 * Build makes a mesh of them, so added words show only after the next Build.
 */
using System.Numerics;
using FontStashSharp;
using FontStashSharp.Interfaces;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// Labels that lie on the ground, in one mesh. Glyphs are rasterised at about their screen size; baked into the map's texture they
/// would be six pixels high.
/// </summary>
public sealed class GroundText(GraphicsDevice device, Letters letters, CellGrid grid, Func<Vector2, float> heightAt)
    : IFontStashRenderer2, IDisposable
{
    private CellMeshBuilder<VertexPositionColorTexture> _builder = new(grid);
    private CellMesh<VertexPositionColorTexture>? _mesh;
    private Texture2D? _texture;
    private Vector2 _middle, _east, _south, _half;

    public GraphicsDevice GraphicsDevice => device;

    public void Add(in GroundWord word)
    {
        var font = letters.OfSize(word.Pixels);
        var gap = word.Spacing * word.Pixels;
        var unit = word.LetterHeight / word.Pixels;
        var size = font.MeasureString(word.Text, characterSpacing: gap);
        _middle = word.Middle;
        _half = new Vector2(size.X - gap, size.Y) / 2;
        // Both axes are world lengths per font pixel. At angle 0 they point to (1, 0) and (0, -1),
        // as pixels count downwards while the second ground coordinate grows northwards.
        _east = new Vector2(MathF.Cos(word.Angle), MathF.Sin(word.Angle)) * unit;
        _south = new Vector2(_east.Y, -_east.X);
        // Integer division: 64 pixels give a blur of 8, and anything below 24 gets the minimum of
        // 2.
        var blur = Math.Max(2, word.Pixels / 8); // blurred glyphs are offset by the blur radius
        if (word.Glow.A > 0)
            font.DrawText(this, word.Text, new Vector2(-blur), word.Glow, characterSpacing: gap, effect: FontSystemEffect.Blurry,
                effectAmount: blur);
        font.DrawText(this, word.Text, Vector2.Zero, word.Ink, characterSpacing: gap);
    }

    /// <summary>Replaces the mesh with the words added since the last call.</summary>
    public void Build()
    {
        _mesh?.Dispose();
        _mesh = new CellMesh<VertexPositionColorTexture>(device, _builder);
        // A fresh builder makes the next Build start from nothing, so words that should stay must
        // be added again.
        _builder = new CellMeshBuilder<VertexPositionColorTexture>(grid);
    }

    public void Draw(Effect effect, GroundRect visible)
    {
        // The texture is known only once a first glyph has been drawn; before that there is
        // nothing to show.
        if (_texture == null)
            return;
        effect.Parameters["Letters"].SetValue(_texture);
        _mesh?.Draw(effect, visible);
    }

    public void Dispose()
    {
        // The letters are disposed here as well, so they must not be shared with an object that
        // outlives this one.
        _mesh?.Dispose();
        letters.Dispose();
    }

    void IFontStashRenderer2.DrawQuad(Texture2D texture, ref VertexPositionColorTexture topLeft, ref VertexPositionColorTexture topRight,
        ref VertexPositionColorTexture bottomLeft, ref VertexPositionColorTexture bottomRight)
    {
        // The mesh is drawn with a single texture, so the first glyph's texture binds all later
        // ones.
        _texture ??= texture;
        if (_texture != texture)
            throw new InvalidOperationException("The letters do not fit into one texture; make it larger");
        // The cell comes from the word's middle, not the glyph's, which keeps a word that crosses
        // a cell border together.
        var cell = grid.CellAt(_middle.X, _middle.Y);
        _builder.AddSquare(cell, Place(cell, topLeft), Place(cell, topRight), Place(cell, bottomRight), Place(cell, bottomLeft));
    }

    private int Place(int cell, VertexPositionColorTexture corner)
    {
        // Measures the corner from the centre of the text, so that the word's middle lands on its
        // ground position. The height is sampled for each corner, which lets glyphs follow a
        // slope.
        var place = _middle + _east * (corner.Position.X - _half.X) + _south * (corner.Position.Y - _half.Y);
        return _builder.AddVertex(cell, corner with { Position = new Vector3(place.X, heightAt(place), place.Y) });
    }
}

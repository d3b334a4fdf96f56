using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace MapRoom.BattleView;

/// <summary>Circles that grow and fade around troops, to point at them.</summary>
public sealed class HighlightView(
    GraphicsDevice device, EffectShelf effects, PictureAtlas atlas, TroopsTerrainHighlightRenderer highlights,
    Func<Vector2, float> heightAt)
{
    private const int Corners = 48, CirclesEach = 2;

    /// <summary>The ring's width as a part of its radius.</summary>
    private const float RingWidth = 0.3f;

    private static readonly Color Brass = new(0xc8, 0x8e, 0x28);

    private readonly Effect _effect = effects.Make("picture", "picture").Set("Letters", atlas.Texture);
    private readonly VertexPositionColorTexture[] _ring = new VertexPositionColorTexture[2 * (Corners + 1)];
    private readonly Vector2 _white = new Vector2(atlas.White.Center.X, atlas.White.Center.Y) / atlas.Texture.Width;

    public void Draw(MapFrame frame, MapLayers layers)
    {
        var shown = highlights.GetHighlights(layers);
        if (shown.Count == 0)
            return;
        device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
        _effect.Set("ViewProjection", frame.ViewProjection).Set("Look", new Vector3(frame.Look.relief, 1, LinePen.OverLines));
        for (var i = 0; i < shown.Count; i++)
            for (var circle = 0; circle < CirclesEach; circle++)
                DrawRing(shown[i], circle, frame.Time);
    }

    private void DrawRing(in TroopsHighlight highlight, int circle, float time)
    {
        var (radius, opacity) = highlight.GetCircle(circle, time);
        if (opacity <= 0)
            return;
        var inner = Color.Transparent;
        var outer = Brass * opacity;
        for (var i = 0; i <= Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(2 * MathF.PI * i / Corners);
            _ring[2 * i] = Corner(highlight.center + new Vector2(cos, sin) * (radius * (1 - RingWidth)), inner);
            _ring[2 * i + 1] = Corner(highlight.center + new Vector2(cos, sin) * radius, outer);
        }
        _effect.Apply();
        device.DrawUserPrimitives(PrimitiveType.TriangleStrip, _ring, 0, _ring.Length - 2);
    }

    private VertexPositionColorTexture Corner(Vector2 place, Color colour) =>
        new(new Vector3(place.X, heightAt(place), place.Y), colour, _white);
}

using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace MapRoom.BattleView;

/// <summary>
/// Command arrows: a strip that carries the arrow's picture. Near, it rises over the ground and throws a shadow; in the flat
/// levels it lies on the map. Tail and head keep their shape, only the part between them stretches.
/// </summary>
public sealed class ArrowView(GraphicsDevice device, EffectShelf effects, PictureAtlas atlas, ArrowsRenderer arrows)
{
    private const int Points = 18;

    /// <summary>Lengths of tail and head as parts of the arrow's width, and where they end in its picture.</summary>
    private const float Tail = 26 / 64f, Head = 72 / 64f, TailPart = 26 / 160f, HeadPart = 88 / 160f;

    private const float HighestRise = 1.3f, Bend = 0.14f, GrowSeconds = 0.25f;

    /// <summary>Width and distance to source and target, in pixels of the style on the flat map and in world units near.</summary>
    private const float FlatWidth = 46, FlatGap = 46, NearWidth = 0.52f, NearTailGap = 0.42f, NearHeadGap = 0.55f;

    private readonly Effect _effect = effects.Make("picture", "picture").Set("Letters", atlas.Texture);
    private readonly Effect _shadow = effects.Make("picture", "cutout").Set("Letters", atlas.Texture);
    private readonly VertexPositionColorTexture[] _strip = new VertexPositionColorTexture[Points * 2];
    private readonly Rectangle[] _flatPictures = Find(atlas, "arrow_");
    private readonly Rectangle[] _ribbonPictures = Find(atlas, "ribbon_");

    /// <summary>Changes with every arrow that comes, grows or goes.</summary>
    public int GetFingerprint(float time)
    {
        var hash = new HashCode();
        for (var i = 0; i < arrows.activeArrows.Count; i++)
        {
            hash.Add(arrows.activeArrows[i]);
            hash.Add(GetGrowth(arrows.activeArrows[i], time));
        }
        return hash.ToHashCode();
    }

    public void Draw(MapFrame frame)
    {
        if (arrows.arrowMode == CommandArrowMode.ModeInvisible)
            return;
        device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
        _effect.Set("ViewProjection", frame.ViewProjection).Set("Look", new Vector3(1, 1, 0.02f));
        Draw(_effect, frame, Vector2.Zero);
    }

    public void PaintShadows(GroundRect area, MapFrame frame)
    {
        _shadow.Set("ViewProjection", area.Projection).Set("Look", new Vector3(1, 1, 0));
        Draw(_shadow, frame, SolidLight.ShadowSlant);
    }

    private static Rectangle[] Find(PictureAtlas atlas, string kind) =>
        [atlas[kind + "relocate"], atlas[kind + "attack"], atlas[kind + "support"], atlas[kind + "blow"]];

    private static float GetGrowth(CommandArrow arrow, float time) => Ease.Out(Math.Clamp((time - arrow.shownTime) / GrowSeconds, 0, 1));

    private void Draw(Effect effect, MapFrame frame, Vector2 slant)
    {
        var pictures = frame.Look.IsFlat ? _flatPictures : _ribbonPictures;
        for (var i = 0; i < arrows.activeArrows.Count; i++)
        {
            var arrow = arrows.activeArrows[i];
            if (arrow.isLanding) // has a sign instead
                continue;
            Shape(arrow, frame, GetGrowth(arrow, frame.Time), slant, pictures[(int)arrow.commandType]);
            effect.Apply();
            device.DrawUserPrimitives(PrimitiveType.TriangleStrip, _strip, 0, _strip.Length - 2);
        }
    }

    private void Shape(CommandArrow arrow, MapFrame frame, float growth, Vector2 slant, Rectangle picture)
    {
        var (relief, pixel) = (frame.Look.Relief, frame.StyleScale / frame.PixelsPerUnit);
        var source = arrow.sourceCenter;
        var (from, way) = (new Vector2(source.X, source.Z), new Vector2(arrow.destinationCenter.X - source.X, arrow.destinationCenter.Z - source.Z));
        if (way.LengthSquared() < 1e-4f)
            way = Vector2.UnitX;
        var flatGap = MathF.Min(FlatGap * pixel, 0.27f * way.Length());
        var gaps = Vector2.Lerp(new Vector2(flatGap), new Vector2(MathF.Min(NearTailGap, 0.3f * way.Length()), MathF.Min(NearHeadGap, 0.3f * way.Length())), relief);
        var length = MathF.Max(0.05f, (way.Length() - gaps.X - gaps.Y) * growth);
        var width = MathF.Min(float.Lerp(FlatWidth * pixel, NearWidth, relief), length / (Tail + Head + 0.1f));
        var rise = MathF.Min(HighestRise, 0.3f * MathF.Pow(length, 1.5f)); // a short arrow that rises steeply shows its head from the side
        var direction = Vector2.Normalize(way);
        var side = new Vector2(direction.Y, -direction.X);
        for (var i = 0; i < Points; i++)
        {
            var (along, part) = Step(i, length, width);
            var (sin, cos) = MathF.SinCos(MathF.PI * along / length);
            var across = Vector2.Normalize(side - direction * (cos * relief * Bend * MathF.PI)) * (width / 2);
            var height = (rise * sin + 0.12f) * relief;
            var middle = from + direction * (gaps.X + along) + side * (Bend * length * sin * relief) + slant * height;
            var level = float.Lerp(source.Y, arrow.destinationCenter.Y, along / length) * relief + height;
            _strip[2 * i] = Corner(middle - across, level, picture, part, 0);
            _strip[2 * i + 1] = Corner(middle + across, level, picture, part, 1);
        }
    }

    /// <summary>The way along the arrow and the place in its picture of one pair of points.</summary>
    private static (float Along, float Part) Step(int i, float length, float width)
    {
        if (i is 0 or Points - 1)
            return i == 0 ? (0, 0) : (length, 1);
        var part = (i - 1f) / (Points - 3);
        return (float.Lerp(Tail * width, length - Head * width, part), float.Lerp(TailPart, HeadPart, part));
    }

    private VertexPositionColorTexture Corner(Vector2 place, float level, Rectangle picture, float along, float across) => new(
        new Vector3(place.X, level, place.Y), Color.White,
        new Vector2(picture.X + along * picture.Width, picture.Y + across * picture.Height) / atlas.Texture.Width);
}

using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace MapRoom.BattleView;

/// <summary>
/// Command arrows: a triangle strip textured with a sprite. Near, it arches over the ground and casts a shadow; in the flat
/// levels it lies on the map. Tail and head keep their shape, only the part between them stretches.
/// </summary>
public sealed class ArrowView(
    GraphicsDevice device, EffectShelf effects, PictureAtlas atlas, ArrowsRenderer arrows, Func<Vector2, float> heightAt)
{
    private const int Points = 18;

    /// <summary>Where the tail ends and the head begins in the arrow's sprite.</summary>
    private const float TailPart = 26 / 160f, HeadPart = 88 / 160f;

    /// <summary>The arch as fractions of the arrow's length. A steeper one shows its head edge-on.</summary>
    private const float Rise = 0.07f, Bend = 0.07f;

    private const float HighestRise = 1.3f, GrowSeconds = 0.25f;

    /// <summary>In the view mask, where one half is a full shadow on the ground.</summary>
    private const float ShadowStrength = 0.3f;

    /// <summary>The shadow keeps close below its arrow: projected along the sunlight it would read as a second arrow.</summary>
    private static readonly Vector2 ShadowShift = new(0.05f, -0.02f);

    private readonly Effect _effect = effects.Make("picture", "picture").Set("Letters", atlas.Texture);
    private readonly Effect _shadow = effects.Make("picture", "cutout").Set("Letters", atlas.Texture);
    private readonly VertexPositionColorTexture[] _strip = new VertexPositionColorTexture[Points * 2];
    private readonly Rectangle[] _flatPictures = Find(atlas, "arrow_");
    private readonly Rectangle[] _ribbonPictures = Find(atlas, "ribbon_");

    /// <summary>A hash that changes whenever an arrow appears, grows or goes.</summary>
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

    public void Draw(MapFrame frame, ReadOnlySpan<MarkerBox> markers) => Draw(frame, markers, overMarkers: false);

    /// <summary>On the flat map an arrow lies on top if a marker would hide its head.</summary>
    public void DrawOverMarkers(MapFrame frame, ReadOnlySpan<MarkerBox> markers)
    {
        if (frame.Look.isFlat)
            Draw(frame, markers, overMarkers: true);
    }

    public void PaintShadows(GroundRect area, MapFrame frame)
    {
        _shadow.Set("ViewProjection", area.Projection).Set("Look", new Vector3(1, ShadowStrength, 0));
        Draw(_shadow, frame, ShadowShift, markers: [], overMarkers: false);
    }

    private static Rectangle[] Find(PictureAtlas atlas, string kind) =>
        [atlas[kind + "relocate"], atlas[kind + "attack"], atlas[kind + "support"], atlas[kind + "blow"]];

    private static float GetGrowth(CommandArrow arrow, float time) => Ease.Out(Math.Clamp((time - arrow.shownTime) / GrowSeconds, 0, 1));

    private void Draw(MapFrame frame, ReadOnlySpan<MarkerBox> markers, bool overMarkers)
    {
        if (arrows.arrowMode == CommandArrowMode.ModeInvisible)
            return;
        device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
        _effect.Set("ViewProjection", frame.ViewProjection).Set("Look", new Vector3(1, 1, 0.02f));
        Draw(_effect, frame, Vector2.Zero, markers, overMarkers);
    }

    private void Draw(Effect effect, MapFrame frame, Vector2 shift, ReadOnlySpan<MarkerBox> markers, bool overMarkers)
    {
        var pictures = frame.Look.isFlat ? _flatPictures : _ribbonPictures;
        for (var i = 0; i < arrows.activeArrows.Count; i++)
        {
            var arrow = arrows.activeArrows[i];
            if (arrow.isLanding) // has a sign instead
                continue;
            var course = frame.GetCourse(arrow);
            if (!frame.Look.isFlat)
                course = StopAtTarget(arrow, course, frame, markers);
            else if ((course.IsCramped || ArrowSight.IsHeadHidden(course, frame, markers)) != overMarkers)
                continue;
            Shape(arrow, course.Grow(GetGrowth(arrow, frame.Time)), frame, shift, pictures[(int)arrow.commandType]);
            effect.Apply();
            device.DrawUserPrimitives(PrimitiveType.TriangleStrip, _strip, 0, _strip.Length - 2);
        }
    }

    private static ArrowCourse StopAtTarget(CommandArrow arrow, in ArrowCourse course, MapFrame frame, ReadOnlySpan<MarkerBox> markers)
    {
        foreach (var marker in markers)
            if (marker.Item.provinceId == arrow.destinationProvinceId)
                return ArrowSight.StopAt(marker, arrow, course, frame);
        return course;
    }

    private void Shape(CommandArrow arrow, in ArrowCourse course, MapFrame frame, Vector2 shift, Rectangle picture)
    {
        var relief = frame.Look.relief;
        var side = new Vector2(course.Direction.Y, -course.Direction.X);
        var bend = MathF.CopySign(Bend * course.Length * relief, side.Y); // northwards, the way its rise shows on the screen
        var rise = FindRise(arrow, course);
        for (var i = 0; i < Points; i++)
        {
            var (along, part) = Step(i, course.Length, course.Width);
            var (arch, slope) = course.GetArch(along);
            var across = Vector2.Normalize(side - course.Direction * (bend * slope)) * (course.Width / 2);
            var middle = course.At(along) + side * (bend * arch) + shift;
            var level = (GetChordLevel(arrow, along / course.Length) + rise * arch + ArrowCourse.OverGround) * relief;
            _strip[2 * i] = Corner(middle - across, level, picture, part, across: 0);
            _strip[2 * i + 1] = Corner(middle + across, level, picture, part, across: 1);
        }
    }

    private static float GetChordLevel(CommandArrow arrow, float part) =>
        float.Lerp(arrow.sourceCenter.Y, arrow.destinationCenter.Y, part);

    /// <summary>Higher where mountains lie in the way.</summary>
    private float FindRise(CommandArrow arrow, in ArrowCourse course)
    {
        var rise = Rise * course.Length;
        for (var part = 0.125f; part < 1; part += 0.125f)
        {
            var along = part * course.Length;
            rise = MathF.Max(rise, (heightAt(course.At(along)) - GetChordLevel(arrow, part)) / course.GetArch(along).Height);
        }
        return MathF.Min(rise, HighestRise);
    }

    /// <summary>The distance along the arrow and the texture coordinate of one pair of vertices.</summary>
    private static (float Along, float Part) Step(int i, float length, float width)
    {
        if (i is 0 or Points - 1)
            return i == 0 ? (0, 0) : (length, 1);
        var part = (i - 1f) / (Points - 3);
        return (float.Lerp(ArrowCourse.Tail * width, length - ArrowCourse.Head * width, part), float.Lerp(TailPart, HeadPart, part));
    }

    private VertexPositionColorTexture Corner(Vector2 place, float level, Rectangle picture, float along, float across) => new(
        new Vector3(place.X, level, place.Y), Color.White,
        new Vector2(picture.X + along * picture.Width, picture.Y + across * picture.Height) / atlas.Texture.Width);
}

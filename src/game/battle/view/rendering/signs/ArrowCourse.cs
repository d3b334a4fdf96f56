using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The straight line on the ground that a command's arrow spans, and the arrow's width. All in world units.</summary>
/// <param name="IsCramped">Its ends reach into the places of the markers, which would hide its head.</param>
public readonly record struct ArrowCourse(Vector2 Start, Vector2 Direction, float Length, float FullWidth, bool IsCramped)
{
    /// <summary>Lengths of tail and head as fractions of the arrow's width.</summary>
    public const float Tail = 26 / 64f, Head = 72 / 64f;

    /// <summary>A near arrow floats a little above the ground at both ends.</summary>
    public const float OverGround = 0.12f;

    private const float FlatWidth = 46, NearWidth = 0.46f, NearGap = 0.4f;
    private const float LargestGap = 0.3f, ShortestShaft = 0.1f, ShortestLength = 0.05f;

    /// <summary>Half the size of a marker with a little room around it, in style pixels.</summary>
    private static readonly Vector2 MarkerReach = new(48, 25);

    /// <summary>An arrow without room for its tail and head shrinks as a whole.</summary>
    public float Width => MathF.Min(FullWidth, Length / (Tail + Head + ShortestShaft));

    /// <summary>From base to base in the near levels, from marker's edge to marker's edge on the flat map.</summary>
    /// <param name="pixel">World units per style pixel.</param>
    public static ArrowCourse Of(CommandArrow arrow, float relief, float pixel)
    {
        var from = new Vector2(arrow.sourceCenter.X, arrow.sourceCenter.Z);
        var way = new Vector2(arrow.destinationCenter.X, arrow.destinationCenter.Z) - from;
        if (way.LengthSquared() < 1e-4f)
            way = Vector2.UnitX;
        var direction = Vector2.Normalize(way);
        var toEdges = MarkerReach * pixel / Vector2.Abs(direction);
        var wantedGap = float.Lerp(MathF.Min(toEdges.X, toEdges.Y), NearGap, relief);
        var gap = MathF.Min(wantedGap, LargestGap * way.Length());
        return new ArrowCourse(from + direction * gap, direction, way.Length() - 2 * gap,
            float.Lerp(FlatWidth * pixel, NearWidth, relief), IsCramped: gap < wantedGap);
    }

    public ArrowCourse Grow(float growth) => this with { Length = MathF.Max(ShortestLength, Length * growth) };

    public Vector2 At(float along) => Start + Direction * along;

    /// <summary>
    /// The profile of a near arrow, 0 at both ends and 1 at its top: a parabola that goes on as its tangent from the neck, so the head
    /// stays a flat triangle.
    /// </summary>
    public (float Height, float Slope) GetArch(float along)
    {
        var neck = Length - Head * Width;
        var top = neck * (2 * Length - neck) / (2 * Length);
        var fromTop = (MathF.Min(along, neck) - top) / top;
        var slope = -2 * fromTop / top;
        return (1 - fromTop * fromTop + slope * MathF.Max(0, along - neck), slope);
    }
}

using System.Numerics;

namespace MapRoom.World;

/// <summary>The ground that a province's name takes in the near levels, in world units. The baker and the content check share it.</summary>
public readonly record struct NameFootprint(Vector2 middle, int letters, float size)
{
    /// <summary>How far the middle of a town may be from its name's edge.</summary>
    public const float TownReach = 0.6f;

    private const float LetterWidth = 0.13f, HalfHeight = 0.075f, BaseRadius = 0.34f;

    /// <summary>How far north a thing seems to move for each unit of its height.</summary>
    private const float Slant = 0.7f;

    /// <summary>The ground that a marker hides from the slanted camera, counted from its troops.</summary>
    private static readonly Vector2 ToMarker = new(0, 0.6f), MarkerHalf = new(0.35f, 0.22f);

    public Vector2 half => new Vector2(letters * LetterWidth / 2, HalfHeight) * size;

    /// <summary>Points along the word, from the middle of its first letter to that of its last.</summary>
    public IEnumerable<Vector2> spine
    {
        get
        {
            for (var letter = 0; letter < letters; letter++)
                yield return middle + new Vector2((letter - (letters - 1) / 2f) * LetterWidth * size, 0);
        }
    }

    /// <summary>0 within the name.</summary>
    public float DistanceTo(Vector2 place) => Vector2.Max(Vector2.Abs(place - middle) - half, Vector2.Zero).Length();

    public bool Overlaps(Vector2 otherMiddle, Vector2 otherHalf) =>
        Vector2.LessThanAll(Vector2.Abs(otherMiddle - middle), otherHalf + half);

    /// <summary>Whether the base, the figures or the marker of troops at this place would cover some of the name.</summary>
    public bool IsHiddenBy(Vector3 troops, TerrainHeights terrain)
    {
        var foot = new Vector2(troops.X, troops.Z);
        var parallax = new Vector2(0, (troops.Y - terrain.HeightAt(middle)) * Slant);
        return DistanceTo(foot) < BaseRadius || Overlaps(foot + ToMarker + parallax, MarkerHalf);
    }
}

using System.Numerics;

namespace MapRoom.Engine.Sounds;

/// <summary>
/// From where sounds with a place are heard. At the reach a sound has half its loudness, and
/// one as far to the side as the reach is heard in one ear.
/// </summary>
public sealed class Listener
{
    public Vector3 Position { get; set; }

    /// <summary>World units; until somebody sets it, every place is near.</summary>
    public float Reach { get; set; } = float.PositiveInfinity;

    internal float LoudnessOf(Vector3 place)
    {
        var distance = Vector3.Distance(place, Position) / Reach;
        return 1 / (1 + distance * distance);
    }

    internal float PanOf(Vector3 place) => Math.Clamp((place.X - Position.X) / Reach, -1, 1);
}

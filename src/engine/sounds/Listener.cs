using System.Numerics;

namespace MapRoom.Engine.Sounds;

/// <summary>The listener for positional sounds. At the reach a sound is half as loud; one that far to the side is panned fully.</summary>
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

using System.Numerics;

namespace MapRoom.Playback;

/// <summary>One explosion of the pool, last fired at this time.</summary>
public sealed class ProvinceExplosion
{
    public Vector3 position { get; set; }

    public float startTime { get; set; } = float.NegativeInfinity;
}

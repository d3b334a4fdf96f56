using System.Numerics;

namespace MapRoom.Playback;

/// <summary>Explosions on the map; only the near levels show them.</summary>
public interface IProvinceExplosionEffect
{
    void ShowAt(Vector3 worldPosition);
}

using System.Numerics;

namespace MapRoom.Hud;

/// <summary>The province under the pointer, if it takes a click.</summary>
public sealed class PointedProvince(IProvincesTouchGrid touchGrid, IMapGeneralConfig mapConfig) : BaseObject
{
    private const int NoProvince = -1;

    public int id { get; private set; } = NoProvince;

    /// <summary>Only these take clicks, but at every zoom level, while the player has to choose one of them.</summary>
    public IReadOnlyList<int>? choices { get; set; }

    public void PointAt(Vector3? worldPosition)
    {
        id = worldPosition is { } point ? touchGrid.GetProvinceAt(point / mapConfig.terrainScale) : NoProvince;
        if (choices?.Contains(id) == false)
            id = NoProvince;
    }
}

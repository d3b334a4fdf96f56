using System.Numerics;

namespace MapRoom.Hud;

/// <summary>The province under the pointer.</summary>
public sealed class PointedProvince(IProvincesTouchGrid touchGrid, IMapGeneralConfig mapConfig) : BaseObject
{
    private const int NoProvince = -1;

    public int id { get; private set; } = NoProvince;

    public void PointAt(Vector3? worldPosition) =>
        id = worldPosition is { } point ? touchGrid.GetProvinceAt(point / mapConfig.terrainScale) : NoProvince;
}

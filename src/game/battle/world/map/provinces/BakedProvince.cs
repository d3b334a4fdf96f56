namespace MapRoom.World;

/// <summary>A province as it lies in the map's file.</summary>
public readonly record struct BakedProvince(int id, bool neutral, bool ocean, MapRect rect, ProvinceObjectsLayout objectsLayout)
{
    public ProvinceData ToData() => new(id, neutral, ocean, objectsLayout);
}

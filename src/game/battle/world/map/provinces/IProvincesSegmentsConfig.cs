namespace MapRoom.World;

/// <summary>The border of each province as one closed ring of segments; neighbours share their points exactly.</summary>
public interface IProvincesSegmentsConfig
{
    IReadOnlyList<ProvinceSegment> GetFor(int provinceId);
}

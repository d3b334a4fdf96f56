/*
 * Finds a province's segments at id minus minProvinceId; an id outside the list throws.
 */
namespace MapRoom.World;

public sealed class ProvincesSegmentsConfig(int minProvinceId, IReadOnlyList<ProvinceSegment[]> segments) : IProvincesSegmentsConfig
{
    public IReadOnlyList<ProvinceSegment> GetFor(int provinceId) => segments[provinceId - minProvinceId];
}

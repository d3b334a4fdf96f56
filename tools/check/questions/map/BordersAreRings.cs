/*
 * Tests the border of each land province on every map, first for closure, then against its
 * neighbours' segments.
 */
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Is the border of each land province one closed ring whose pieces the neighbours share exactly?</summary>
public sealed class BordersAreRings : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) => pack.Maps.Values.SelectMany(FindFaults);

    private static IEnumerable<string> FindFaults(BakedMap map)
    {
        // Sea provinces are included, and the direction of each segment is kept.
        var all = map.Provinces.SelectMany(province => map.Data.segments.GetFor(province.provinceId)).Select(segment => (segment.start, segment.end)).ToHashSet();
        foreach (var province in map.Provinces.Where(province => !province.provinceOcean))
        {
            var border = map.Data.segments.GetFor(province.provinceId);
            // The remainder leads from the last segment back to the first: of 4 segments, number 3
            // must end where number 0 starts.
            if (border.Count < 3 || Enumerable.Range(0, border.Count).Any(i => border[i].end != border[(i + 1) % border.Count].start))
                yield return $"{map.Address}: the border of province {province.provinceId} is not one closed ring";
            // Neighbours run along a common piece in opposite directions, so a segment from A to B
            // needs one from B to A.
            if (border.Any(segment => IsShared(segment, map) && !all.Contains((segment.end, segment.start))))
                yield return $"{map.Address}: a neighbour of province {province.provinceId} draws their common border differently";
        }
    }

    private static bool IsShared(ProvinceSegment segment, BakedMap map) => map.Has(segment.neighbourProvinceId) && !map.IsSea(segment.neighbourProvinceId);
}

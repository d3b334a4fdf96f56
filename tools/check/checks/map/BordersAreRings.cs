namespace MapRoom.ContentCheck;

/// <summary>Is the border of each land province one closed ring whose pieces the neighbours share exactly?</summary>
public sealed class BordersAreRings : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var (name, map) in pack.Maps)
        {
            var all = map.Ids.SelectMany(map.Data.segments.GetFor).Select(segment => (segment.start, segment.end)).ToHashSet();
            foreach (var province in map.Land)
            {
                var border = map.Data.segments.GetFor(province);
                var here = faults.At($"map {name}").At($"province {province}");
                here.Expect(IsRing(border), "its border is not one closed ring");
                var shared = border.Where(segment => map.Land.Contains(segment.neighbourProvinceId));
                here.Expect(shared.All(segment => all.Contains((segment.end, segment.start))),
                    "a neighbour draws their common border differently");
            }
        }
    }

    private static bool IsRing(IReadOnlyList<ProvinceSegment> border) =>
        border.Count > 2 && border.Zip(border.Skip(1).Append(border[0])).All(pair => pair.First.end == pair.Second.start);
}

namespace MapRoom.ContentCheck;

/// <summary>Is each neighbour's neighbour the province itself, and does no province border on itself?</summary>
public sealed class NeighboursAreMutual : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var (name, map) in pack.Maps)
            foreach (var province in map.Ids)
            {
                var neighbours = map.NeighboursOf(province);
                var here = faults.At($"map {name}").At($"province {province}");
                here.Expect(neighbours.Count > 0 && !neighbours.Contains(province), "needs neighbours, and not itself");
                here.Once("neighbour", neighbours);
                here.Known("neighbour", neighbours, map.Ids);
                foreach (var neighbour in neighbours.Where(map.Ids.Contains))
                    here.Expect(map.NeighboursOf(neighbour).Contains(province), $"its neighbour {neighbour} does not know it");
            }
    }
}

/*
 * Follows each link between provinces and checks that it leads back exactly once.
 */
namespace MapRoom.ContentCheck;

/// <summary>Is each neighbour's neighbour the province itself, and does no province border on itself?</summary>
public sealed class NeighboursAreMutual : IQuestion
{
    /// <summary>
    /// A province without neighbours gets -1 in their place, or it would yield no row and go
    /// unnoticed. Has comes first, so only known provinces are asked for their neighbours.
    /// </summary>
    public IEnumerable<string> FindFaults(Pack pack) =>
        from map in pack.Maps.Values
        from province in map.Provinces
        let neighbours = map.Data.neighbours.GetProvinceNeighbours(province.provinceId)
        from neighbour in neighbours.Count == 0 ? [-1] : neighbours
        where !map.Has(neighbour) || neighbour == province.provinceId
            || map.Data.neighbours.GetProvinceNeighbours(neighbour).Count(other => other == province.provinceId) != 1
        select $"{map.Address}: province {province.provinceId} and its neighbour {neighbour} do not name each other exactly once";
}

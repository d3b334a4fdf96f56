/*
 * Looks through the map's neighbours of each port or dock for at least one sea.
 */
namespace MapRoom.ContentCheck;

/// <summary>Does each port and each dock touch a sea?</summary>
public sealed class PortsLieAtTheSea : IQuestion
{
    /// <summary>
    /// Map.Has comes first, so neighbours are only looked up for provinces that the map knows.
    /// </summary>
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        from province in scenario.Provinces
        where (province.port || province.dock) && scenario.Map.Has(province.provinceId)
            && !scenario.Map.Data.neighbours.GetProvinceNeighbours(province.provinceId).Any(scenario.Map.IsSea)
        select $"{scenario.Place}: province {province.provinceId} is a {(province.port ? "port" : "dock")} but touches no sea";
}

/*
 * Compares the countries that have bonus units in each scenario with the playable ones, and checks
 * who owns the provinces named.
 */
using MapRoom.Economy;

namespace MapRoom.ContentCheck;

/// <summary>Does each country that the user may lead own the provinces in which its bonus units appear?</summary>
public sealed class BonusUnitsHaveAPlace : IQuestion
{
    private const string File = "configs/start_bonus_units_location.json";

    /// <summary>
    /// An empty list yields province 0, so that its row is still tested. A province that the
    /// scenario lacks gives null, which differs from every country id.
    /// </summary>
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        let rows = pack.Get<StartBonusUnitsLocationsConfig>("configs/start_bonus_units_location").scenariosDivisionsLocations.Where(row => row.scenario == scenario.Id).SelectMany(row => row.unitsLocations).ToArray()
        from fault in Find.Differences("the country", scenario.Playable, Array.ConvertAll(rows, row => row.countryId), $"{File}: {scenario.Id}").Concat(
            from row in rows
            from province in row.provincesIds.DefaultIfEmpty()
            where scenario.Get(province)?.initialCountryId != row.countryId || scenario.Map.IsSea(province)
            select $"{File}: {scenario.Id}, country {row.countryId}: province {province} is not its land")
        select fault;
}

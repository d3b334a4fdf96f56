/*
 * Compares the provinces that a scenario describes with those of its map, and the first owner of
 * each with the list of countries.
 */
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each scenario describe every province of its map once, with an owner that exists?</summary>
public sealed class ScenariosNameEveryProvince : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        // Guerrilla is taken out of the allowed owners, so a province that it holds at the start
        // is reported even though the country itself is in the list.
        var countries = pack.Get<CountriesConfig>("configs/countries").countries.Select(country => country.id).Where(id => id != Scenario.Guerrilla).ToArray();
        return from scenario in pack.Scenarios
               let owners = scenario.Provinces.Select(province => (province.initialCountryId, $"{scenario.Place}: province {province.provinceId}, initialCountryId"))
               from fault in Find.Differences("the province", Array.ConvertAll(scenario.Map.Provinces, province => province.provinceId), Array.ConvertAll(scenario.Provinces, province => province.provinceId), scenario.Place)
                   .Concat(Find.Unknown("country", owners, countries))
               select fault;
    }
}

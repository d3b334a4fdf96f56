using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each country's outline have few enough points? The search for a place for its name grows with their third power.</summary>
public sealed class CountryOutlinesAreShort : IQuestion
{
    private const int MostPoints = 300;

    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        let owners = scenario.Provinces.provincesProperties.ToDictionary(province => province.provinceId, province => province.initialCountryId)
        from country in scenario.Provinces.provincesProperties.Where(province => !scenario.Map.IsSea(province.provinceId)).GroupBy(province => province.initialCountryId)
        let points = country.Sum(province => scenario.Map.Data.segments.GetFor(province.provinceId).Count(segment => owners.GetValueOrDefault(segment.neighbourProvinceId) != country.Key))
        where points > MostPoints
        select $"{scenario.Map.Address}: the outline of country {country.Key} in {scenario.Id} has {points} points, at most {MostPoints} are quick";
}

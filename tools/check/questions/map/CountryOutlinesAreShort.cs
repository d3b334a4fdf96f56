namespace MapRoom.ContentCheck;

/// <summary>Does each country's outline have few enough points? The search for a place for its name grows with their third power.</summary>
public sealed class CountryOutlinesAreShort : IQuestion
{
    private const int MostPoints = 300;

    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        from country in scenario.Players
        let points = scenario.Provinces.Where(province => province.initialCountryId == country && !scenario.Map.IsSea(province.provinceId))
            .Sum(province => scenario.Map.Data.segments.GetFor(province.provinceId).Count(segment => scenario.Get(segment.neighbourProvinceId)?.initialCountryId != country))
        where points > MostPoints
        select $"{scenario.Map.Address}: the outline of country {country} in {scenario.Id} has {points} points, at most {MostPoints} are quick";
}

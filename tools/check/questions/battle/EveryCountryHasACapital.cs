namespace MapRoom.ContentCheck;

/// <summary>Does each country own one capital and at least one key province? Surrender and the missions need them.</summary>
public sealed class EveryCountryHasACapital : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        from country in scenario.Players
        let own = scenario.Provinces.Where(province => province.initialCountryId == country).ToArray()
        from fault in new[]
        {
            own.Count(province => province.capital) == 1 ? null : $"has {own.Count(province => province.capital)} capitals, expected 1",
            own.Any(province => province.key) ? null : "has no key province",
        }
        where fault != null
        select $"{scenario.Place}: country {country} {fault}";
}

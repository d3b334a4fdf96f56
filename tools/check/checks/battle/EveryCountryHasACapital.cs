namespace MapRoom.ContentCheck;

/// <summary>Does each country own one capital and at least one key province? Surrender and the missions need them.</summary>
public sealed class EveryCountryHasACapital : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var country in scenario.Players)
            {
                var own = scenario.Provinces.Where(province => province.initialCountryId == country).ToArray();
                var here = faults.In(scenario.Address).At($"country {country}");
                here.Expect(own.Count(province => province.capital) == 1,
                    $"has {own.Count(province => province.capital)} capitals, expected 1");
                here.Expect(own.Any(province => province.key), "has no key province");
            }
    }
}

namespace MapRoom.ContentCheck;

/// <summary>Has each playable country two bases or more? While a single one is full, nothing that the player buys arrives.</summary>
public sealed class PlayableCountriesHaveBases : IContentCheck
{
    private const int LeastBases = 2;

    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var country in scenario.Playable)
            {
                var bases = scenario.Provinces.Count(province => province.strategical && province.initialCountryId == country);
                faults.In(scenario.Address).At($"country {country}").Expect(bases >= LeastBases,
                    $"strategical provinces: {bases}, expected {LeastBases} or more");
            }
    }
}

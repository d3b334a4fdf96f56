using MapRoom.DiplomacyAi;

namespace MapRoom.ContentCheck;

/// <summary>Does every pair of countries of a scenario have one sympathy, the smaller id first? A missing one stops a turn.</summary>
public sealed class SympathiesNameEveryPair : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        let address = $"configs/sympathy/{scenario.Id.ToLowerInvariant()}"
        let expected = (from one in scenario.Players from other in scenario.Players where one < other select (one, other)).ToArray()
        from fault in Find.Differences("the pair", expected, Array.ConvertAll(pack.Get<CountriesSympathyConfig>(address).sympathyParameters, pair => (pair.countryId1, pair.countryId2)), $"{address}.json")
        select fault;
}

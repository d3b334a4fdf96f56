namespace MapRoom.ContentCheck;

/// <summary>Does every pair of countries of a scenario have one sympathy, the smaller id first? A missing one stops a turn.</summary>
public sealed class SympathiesNameEveryPair : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
        {
            var address = $"configs/sympathy/{scenario.Key}";
            var expected = from one in scenario.Players from other in scenario.Players where one < other select (one, other);
            var pairs = pack.Get<CountriesSympathyConfig>(address).sympathyParameters.Select(pair => (pair.countryId1, pair.countryId2));
            faults.In(address).Exactly("pair", pairs, expected.ToHashSet());
        }
    }
}

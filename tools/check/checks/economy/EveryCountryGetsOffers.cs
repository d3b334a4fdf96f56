namespace MapRoom.ContentCheck;

/// <summary>Does each country of each scenario get offers of troops, and only ones that exist?</summary>
public sealed class EveryCountryGetsOffers : IContentCheck
{
    private const string Address = "configs/reinforcements";

    public void Run(Pack pack, Faults faults)
    {
        var config = pack.Get<ReinforcementsParameters>(Address);
        var offers = config.availableReinforcements.Select(offer => offer.reinforcementsId).ToHashSet();
        var expected = pack.Scenarios.SelectMany(scenario => scenario.Players.Select(country => (scenario.Key, country))).ToHashSet();
        faults.In(Address).Exactly("country", config.scenariosReinforcements.Select(row => (row.scenarioId, row.countryId)), expected);
        foreach (var row in config.scenariosReinforcements)
        {
            var here = faults.In(Address).At(row.scenarioId).At($"country {row.countryId}");
            here.Known("offer", row.availableReinforcements, offers);
            here.Once("offer", row.availableReinforcements);
        }
    }
}

/*
 * Compares the rows of offers with the players of each scenario, then checks the offers in each
 * row against the list of those defined in the same file.
 */
using MapRoom.Economy;

namespace MapRoom.ContentCheck;

/// <summary>Does each country of each scenario get offers of troops, and only ones that exist?</summary>
public sealed class EveryCountryGetsOffers : IQuestion
{
    private const string File = "configs/reinforcements.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var config = pack.Get<ReinforcementsParameters>("configs/reinforcements");
        var offers = config.availableReinforcements.Select(offer => offer.reinforcementsId).ToArray();
        // Scenario ids are put in lower case to match the scenarioId of the rows, so those must be
        // written in lower case. The key is the pair: a country in two scenarios needs two rows.
        var expected = pack.Scenarios.SelectMany(scenario => scenario.Players.Select(country => (scenario.Id.ToLowerInvariant(), country))).ToArray();
        return Find.Differences("the country", expected, Array.ConvertAll(config.scenariosReinforcements, row => (row.scenarioId, row.countryId)), File).Concat(
            from row in config.scenariosReinforcements
            let place = $"{File}: {row.scenarioId}, country {row.countryId}"
            from fault in Find.Unknown("offer", row.availableReinforcements.Select(offer => (offer, place)), offers).Concat(Find.Repeated("the offer", row.availableReinforcements, place))
            select fault);
    }
}

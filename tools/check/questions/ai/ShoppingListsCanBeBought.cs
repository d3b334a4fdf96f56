using MapRoom.Ai;
using MapRoom.Economy;

namespace MapRoom.ContentCheck;

/// <summary>Does each shopping list name offers that the country gets, and research trees that exist?</summary>
public sealed class ShoppingListsCanBeBought : IQuestion
{
    private const string File = "configs/ai_paid_entities.json", Offer = "R:", Tree = "S:";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var offers = pack.Get<ReinforcementsParameters>("configs/reinforcements");
        var landings = offers.availableReinforcements.Where(offer => offer.reinforcementsType == ReinforcementsType.LandingTroops).Select(offer => offer.reinforcementsId).ToArray();
        return from scenario in pack.Get<AiPlayersPaidEntitiesParameters>("configs/ai_paid_entities").scenarios
               from country in scenario.countries
               let place = $"{File}: {scenario.scenarioId}, country {country.countryId}"
               let own = offers.scenariosReinforcements.Where(row => row.scenarioId == scenario.scenarioId.ToLowerInvariant() && row.countryId == country.countryId)
                   .SelectMany(row => row.availableReinforcements).Except(landings)
               let entries = country.entities.SelectMany(Split).ToArray()
               from fault in Find.Unknown("offer", entries.Where(entry => entry.StartsWith(Offer, StringComparison.Ordinal)).Select(entry => (entry[Offer.Length..], place)), own)
                   .Concat(Find.Unknown("research tree", entries.Where(entry => entry.StartsWith(Tree, StringComparison.Ordinal)).Select(entry => (entry[Tree.Length..], place)), Enum.GetNames<ScienceTreeType>()))
                   .Concat(from entry in entries where entry is not ['R' or 'S', ':', _, ..] select $"{place}: «{entry}» begins neither with {Offer} nor with {Tree}")
               select fault;
    }

    /// <summary>Brackets hold several entries.</summary>
    private static IEnumerable<string> Split(string entity) => entity is ['[', .. var group, ']'] ? group.Split(',') : [entity];
}

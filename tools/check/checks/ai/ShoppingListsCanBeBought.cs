namespace MapRoom.ContentCheck;

/// <summary>Does each shopping list name offers that the country gets, and research trees that exist?</summary>
public sealed class ShoppingListsCanBeBought : IContentCheck
{
    private const string Address = "configs/ai_paid_entities", Offer = "R:", Tree = "S:";

    public void Run(Pack pack, Faults faults)
    {
        var offers = pack.Get<ReinforcementsParameters>("configs/reinforcements");
        foreach (var scenario in pack.Get<AiPlayersPaidEntitiesParameters>(Address).scenarios)
            foreach (var country in scenario.countries)
            {
                var own = OffersOf(country.countryId, scenario.scenarioId.ToLowerInvariant(), offers);
                foreach (var entry in country.entities.SelectMany(Split))
                    Check(entry, own, faults.In(Address).At(scenario.scenarioId).At($"country {country.countryId}"));
            }
    }

    private static void Check(string entry, HashSet<string> offers, Faults faults)
    {
        if (entry.StartsWith(Offer, StringComparison.Ordinal))
            faults.Known("offer", entry[Offer.Length..], offers);
        else if (entry.StartsWith(Tree, StringComparison.Ordinal))
            faults.Known("research tree", entry[Tree.Length..], Enum.GetNames<ScienceTreeType>());
        else
            faults.Add($"«{entry}» begins neither with {Offer} nor with {Tree}");
    }

    /// <summary>Landings are bought by the task of their own.</summary>
    private static HashSet<string> OffersOf(int country, string scenario, ReinforcementsParameters offers)
    {
        var landings = offers.availableReinforcements.Where(offer => offer.reinforcementsType == ReinforcementsType.LandingTroops);
        var own = offers.scenariosReinforcements.Where(row => row.scenarioId == scenario && row.countryId == country);
        return [.. own.SelectMany(row => row.availableReinforcements).Except(landings.Select(offer => offer.reinforcementsId))];
    }

    /// <summary>Brackets hold several entries.</summary>
    private static string[] Split(string entity) => entity is ['[', .. var entries, ']'] ? entries.Split(',') : [entity];
}

namespace MapRoom.ContentCheck;

/// <summary>
/// Does each technology that a player can research help troops that he can buy? Those of others are to be left out of his trees in
/// configs/science_custom, or the troops offered. The tutorial ends before any research does.
/// </summary>
public sealed class ResearchHelpsTheArmy : IContentCheck
{
    private const string Address = "configs/science";

    public void Run(Pack pack, Faults faults)
    {
        var unions = pack.Get<ScienceConfig>(Address).unions;
        var sets = pack.Get<CountriesConfig>("configs/countries").countries.ToDictionary(it => it.id, it => it.troopsSet);
        var custom = pack.Get<ScienceCustomConfig>("configs/science_custom");
        foreach (var scenario in pack.Scenarios.Where(scenario => scenario.Parameters.isVisible))
            foreach (var country in scenario.Playable)
            {
                var offers = Offers.To(country, scenario, pack);
                var changes = custom.GetTreesCustomization(scenario.Id, country);
                foreach (var tree in unions.Where(union => union.union == sets[country]).SelectMany(union => union.trees))
                    Check(tree, changes, offers, faults.In(Address).At(scenario.Id).At($"country {country}").At($"{tree.type}"));
            }
    }

    private static void Check(
        ScienceTreeParameters tree, ScienceTreeCustomization[] changes, ReinforcementsSettings[] offers, Faults faults)
    {
        foreach (var tech in LeftToResearch(tree, Array.Find(changes, change => change.treeType == tree.type)))
            faults.Expect(Helps(tech, offers), $"technology {tech.index} helps no troops that the country is offered");
    }

    /// <summary>Prerequisites stand in earlier lines.</summary>
    private static IEnumerable<TechnologyParameters> LeftToResearch(ScienceTreeParameters tree, ScienceTreeCustomization? changes)
    {
        var (known, final, additional) = (changes?.startingTechs ?? [], changes?.finalTechs ?? [], changes?.additionalTechs ?? []);
        var leadOn = known.Except(final).ToHashSet();
        foreach (var tech in tree.techs.OrderBy(tech => tech.linePosition).Where(tech => !known.Contains(tech.index)))
        {
            var isOpen = tech.blockingTechs.Length == 0
                || (tech.isAllBlocking ? tech.blockingTechs.All(leadOn.Contains) : tech.blockingTechs.Any(leadOn.Contains));
            if (!isOpen || (tech.isAdditional && !additional.Contains(tech.index)))
                continue;
            if (!final.Contains(tech.index))
                leadOn.Add(tech.index);
            yield return tech;
        }
    }

    private static bool Helps(TechnologyParameters tech, ReinforcementsSettings[] offers) => tech.type switch
    {
        TechnologyType.Military => Json.Parse<MilitaryTechnologyParameters>(tech.parameters, "a technology").unitTypes
            .Intersect(offers.Select(offer => offer.unitsType)).Any(),
        TechnologyType.DecreaseHirePrice => MakesCheaper(tech, offers),
        _ => true,
    };

    private static bool MakesCheaper(TechnologyParameters tech, ReinforcementsSettings[] offers)
    {
        var bonus = DecreaseHirePriceBonus.From(Json.Parse<DecreaseHirePriceParameters>(tech.parameters, "a technology"));
        return offers.Any(offer => bonus.GetBonus(
            new ReinforcementsHirePriceBonusParameters(offer.reinforcementsId, offer.reinforcementsType, offer.unitsType)) != 0);
    }
}

/*
 * Works out which technology changes apply to each player country of each scenario, and tests them
 * against the trees of that country's troops set. ChangesFor picks the changes, and the private
 * FindFaults tests one changed tree at a time. Countries without a known troops set are left out
 * here.
 */
using MapRoom.Economy;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each scenario change only technologies that its countries have, and leave something to research?</summary>
public sealed class ResearchChangesFit : IQuestion
{
    private const string File = "configs/science_custom.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var trees = pack.Get<ScienceConfig>("configs/science").unions.ToDictionary(union => union.union, union => union.trees);
        var sets = pack.Get<CountriesConfig>("configs/countries").countries.ToDictionary(country => country.id, country => country.troopsSet);
        var custom = pack.Get<ScienceCustomConfig>("configs/science_custom");
        return from scenario in pack.Scenarios
               from country in scenario.Players
               where sets.ContainsKey(country) && trees.ContainsKey(sets[country])
               from changes in ChangesFor(country, scenario.Id, custom)
               let techs = trees[sets[country]].First(tree => tree.type == changes.treeType).techs
               from fault in FindFaults(changes, techs, $"{File}: {scenario.Id}, country {country}, {changes.treeType}")
               select fault;
    }

    /// <summary>The nearest entry alone counts.</summary>
    private static ScienceTreeCustomization[] ChangesFor(int country, string scenarioId, ScienceCustomConfig custom)
    {
        var scenario = custom.scenariosCustomization.FirstOrDefault(scenario => scenario.scenarioId == scenarioId);
        // The country's row inside the scenario wins over its row in the general list.
        var own = scenario?.countriesCustomization.FirstOrDefault(row => row.countryId == country) ?? custom.countriesCustomization.FirstOrDefault(row => row.countryId == country);
        // The scenario's changes for all countries come last, so a country with a general row gets
        // that row instead of them. Lists are never merged.
        return own?.treesCustomization ?? scenario?.treesCustomization ?? [];
    }

    private static IEnumerable<string> FindFaults(ScienceTreeCustomization changes, TechnologyParameters[] techs, string place)
    {
        // A technology without prerequisites is open. The length test is needed because Any is
        // false on an empty list. With blockingTechs 2 and 3 and only 2 known from the start, a
        // technology is open if isAllBlocking is false, and closed if it is true.
        bool IsOpen(TechnologyParameters tech) => tech.blockingTechs.Length == 0 || (tech.isAllBlocking
            ? tech.blockingTechs.All(changes.startingTechs.Contains)
            : tech.blockingTechs.Any(changes.startingTechs.Contains));
        var used = changes.startingTechs.Concat(changes.finalTechs).Concat(changes.additionalTechs);
        // The last entry ignores additional technologies: at least one ordinary technology must be
        // open and not yet known.
        return
        [
            .. Find.Unknown("technology", used.Select(index => (index, place)), techs.Select(tech => tech.index)),
            .. from tech in techs where changes.startingTechs.Contains(tech.index) && !IsOpen(tech) select $"{place}: technology {tech.index} is known from the start, but not its prerequisites",
            .. techs.Any(tech => IsOpen(tech) && !tech.isAdditional && !changes.startingTechs.Contains(tech.index)) ? Array.Empty<string>() : [$"{place}: nothing is left to research at the start"],
        ];
    }
}

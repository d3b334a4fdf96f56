/*
 * Checks the requested battle against the content in three steps: the scenario, then the country
 * within that scenario's missions, then the mission within that country. The first step that finds
 * nothing throws, listing the valid choices of that step alone. When all three pass, the
 * scenario's parameters are returned.
 */
using MapRoom.Meta;

namespace MapRoom.Framework;

/// <summary>Looks up the battle that the command line names. A wrong name is answered with what there is.</summary>
internal static class BattleChoices
{
    public static ScenarioParameters FindScenario(ContentFolder content, BattleStart battle)
    {
        var scenarios = Json.Read<ScenariosConfig>(content, "configs/scenarios").scenarios;
        var scenario = Array.Find(scenarios, scenario => scenario.scenarioId == battle.scenarioId)
            ?? throw Missing($"scenario {battle.scenarioId}", scenarios.Select(scenario => scenario.scenarioId));
        // Joins the countries of all entries with this scenario id. Without such an entry the
        // array is empty, and the country check below fails with an empty list of choices.
        var countries = Json.Read<MissionsConfig>(content, "configs/tasks").scenarios
            .Where(missions => missions.scenarioId == battle.scenarioId).SelectMany(missions => missions.countries).ToArray();
        var country = Array.Find(countries, country => country.countryId == battle.countryId)
            ?? throw Missing($"country {battle.countryId} in {battle.scenarioId}", Name(content, countries));
        // Compares the mission's own index field, not its position in the array.
        if (!Array.Exists(country.missions, mission => mission.index == battle.missionIndex))
            throw Missing($"mission {battle.missionIndex} for country {battle.countryId} in {battle.scenarioId}",
                country.missions.Select(mission => mission.index.ToText()));
        return scenario;
    }

    private static IEnumerable<string> Name(ContentFolder content, CountryMissionsParameters[] countries)
    {
        // Read only once the country lookup has failed, to put names beside the ids. Each country
        // of the missions must be in this config, with a unique id, or the lookup itself throws.
        var known = Json.Read<CountriesConfig>(content, "configs/countries").countries.ToDictionary(country => country.id);
        return countries.Select(country => $"{country.countryId} ({known[country.countryId].systemName})");
    }

    private static InvalidDataException Missing(string what, IEnumerable<string> choices) =>
        new($"there is no {what}. Choose from: {string.Join(", ", choices)}");
}

using MapRoom.Missions;

namespace MapRoom.Meta;

/// <summary>Makes the countries and missions of a scenario from the configuration.</summary>
internal sealed class MissionsFactory(MissionsConfig tasks, MapsParameters maps, ITaskParser taskParser, IInterpreter interpreter)
{
    /// <summary>Nothing for a scenario on a map that is not offered.</summary>
    public IEnumerable<CountryMissionsInfo> CreateCountriesOf(ScenarioInfo scenario)
    {
        // A map name missing from the configuration throws, whereas a known map that is not
        // available just yields no countries.
        var map = Array.Find(maps.maps, map => map.name == scenario.mapName)
            ?? throw Unknown.Name("map", scenario.mapName, maps.maps.Select(map => map.name), $"configs/scenarios, {scenario.scenarioId}");
        return map.available
            ? tasks.scenarios.Where(parameters => parameters.scenarioId == scenario.scenarioId)
                .SelectMany(parameters => parameters.countries).Select(Create)
            : [];
    }

    private CountryMissionsInfo Create(CountryMissionsParameters country)
    {
        // All missions are made before any is linked, so links may point forwards as well as
        // backwards.
        var missions = Array.ConvertAll(country.missions, Create);
        // The indexes are used as positions in the array: with [1, 2] a mission is linked to the
        // second and third missions of its country. A position outside the array throws.
        foreach (var mission in missions)
            foreach (var index in mission.unlockableMissionsIndexes)
                mission.AddUnlockable(missions[index]);
        return new CountryMissionsInfo(country, missions);
    }

    private MissionInfo Create(MissionParameters mission) => new(
        mission,
        taskParser.ParseTask(mission.victoryTaskParameters),
        taskParser.ParseTask(mission.defeatTaskParameters),
        interpreter.Translate(mission.nameId));
}

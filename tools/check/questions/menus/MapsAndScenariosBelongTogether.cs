/*
 * Checks the list of scenarios against the list of maps, the baked maps and the icons, and looks
 * for the one scenario that the tutorial needs. All rules are tested in one pass, so a fault in
 * one does not hide the others.
 */
using MapRoom.Meta;

namespace MapRoom.ContentCheck;

/// <summary>Does each scenario have a map that may be played, and is the tutorial's there as the game expects it?</summary>
public sealed class MapsAndScenariosBelongTogether : IQuestion
{
    /// <summary>
    /// The property pattern below accepts only constants, so these names must stay const.
    /// </summary>
    private const string File = "configs/scenarios.json", Tutorial = "Tutorial", TutorialMap = "Europe";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var maps = pack.Get<MapsParameters>("configs/maps").maps;
        var scenarios = pack.Get<ScenariosConfig>("configs/scenarios").scenarios;
        // Baked maps are keyed in lower case, so "Europe" is sought as "europe", and only
        // available maps need one. The tutorial's conditions must all hold for the same scenario.
        // Dates may omit leading zeros, but a day that the month lacks is refused.
        return
        [
            .. Find.Repeated("the scenario", scenarios.Select(scenario => scenario.scenarioId), File),
            .. Find.Unknown("map", scenarios.Select(scenario => (scenario.map, $"{File}: {scenario.scenarioId}")), maps.Select(map => map.name)),
            .. Find.Unknown("baked map", maps.Where(map => map.available).Select(map => (map.name.ToLowerInvariant(), $"configs/maps.json: {map.name}")), pack.Maps.Keys),
            .. Find.Unknown("sprite", scenarios.Select(scenario => (scenario.icon, $"{File}: {scenario.scenarioId}, icon")), pack.Sprites("graphics/atlas/scenario_icons")),
            .. maps.Any(map => map.unlockedByDefault) ? Array.Empty<string>() : ["configs/maps.json: no map is unlocked by default"],
            .. scenarios.Any(scenario => scenario is { scenarioId: Tutorial, map: TutorialMap, unlockedByDefault: true, isAvailable: true, isVisible: false, isDiplomacyActive: false })
                ? Array.Empty<string>()
                : [$"{File}: expected a scenario {Tutorial} on the map {TutorialMap}, unlocked, available, invisible and without diplomacy"],
            .. from scenario in scenarios
               where !DateTime.TryParseExact(scenario.date, "d.M.yyyy", CultureInfo.InvariantCulture, DateTimeStyles.None, out _)
               select $"{File}: {scenario.scenarioId}, date is «{scenario.date}», expected day.month.year",
        ];
    }
}

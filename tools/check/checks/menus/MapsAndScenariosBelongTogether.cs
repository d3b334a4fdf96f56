namespace MapRoom.ContentCheck;

/// <summary>Does each scenario have a map that may be played, and is the tutorial's there as the game expects it?</summary>
public sealed class MapsAndScenariosBelongTogether : IContentCheck
{
    private const string Scenarios = "configs/scenarios", Maps = "configs/maps", Tutorial = "Tutorial", TutorialMap = "Europe";

    public void Run(Pack pack, Faults faults)
    {
        var maps = pack.Get<MapsParameters>(Maps).maps;
        faults.In(Maps).Expect(maps.Any(map => map.unlockedByDefault), "no map is unlocked by default");
        var available = maps.Where(map => map.available).Select(map => map.name.ToLowerInvariant());
        faults.In(Maps).Known("baked map", available, pack.Maps.Keys.ToArray());
        var scenarios = pack.Get<ScenariosConfig>(Scenarios).scenarios;
        faults.In(Scenarios).Once("scenario", scenarios.Select(scenario => scenario.scenarioId));
        faults.In(Scenarios).Expect(scenarios.Any(IsTutorial),
            $"needs {Tutorial} on the map {TutorialMap}: unlocked, available, invisible, without diplomacy");
        var icons = pack.Sprites("graphics/atlas/scenario_icons");
        foreach (var scenario in scenarios)
        {
            var here = faults.In(Scenarios).At(scenario.scenarioId);
            here.Known("map", scenario.map, Array.ConvertAll(maps, map => map.name));
            here.Known("sprite", scenario.icon, icons);
            here.Expect(IsDate(scenario.date), $"date is «{scenario.date}», expected day.month.year");
        }
    }

    private static bool IsTutorial(ScenarioParameters scenario) => scenario is
    { scenarioId: Tutorial, map: TutorialMap, unlockedByDefault: true, isAvailable: true, isVisible: false, isDiplomacyActive: false };

    private static bool IsDate(string text) =>
        DateTime.TryParseExact(text, "d.M.yyyy", CultureInfo.InvariantCulture, DateTimeStyles.None, out _);
}

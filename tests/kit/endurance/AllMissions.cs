namespace MapRoom.Tests.Kit;

/// <summary>Every mission of the game but the tutorial.</summary>
public static class AllMissions
{
    private static readonly ScenarioMissionsParameters[] Scenarios = Array.FindAll(
        Json.Read<MissionsConfig>(new ContentFolder(Folders.Content), "configs/tasks").scenarios,
        scenario => scenario.scenarioId != "Tutorial");

    /// <summary>Consecutive numbers go through the scenarios first, then through their countries, then through the missions.</summary>
    public static BattleStart Choose(int number)
    {
        var scenario = Scenarios[number % Scenarios.Length];
        var (round, place) = Math.DivRem(number / Scenarios.Length, scenario.countries.Length);
        var country = scenario.countries[place];
        return new BattleStart(scenario.scenarioId, country.countryId, missionIndex: round % country.missions.Length);
    }
}

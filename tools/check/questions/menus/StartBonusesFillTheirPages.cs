using MapRoom.Meta;

namespace MapRoom.ContentCheck;

/// <summary>Does each scenario have start bonuses from level 1 on, four or more a page, numbered from 1?</summary>
public sealed class StartBonusesFillTheirPages : IQuestion
{
    private const string File = "configs/start_bonuses.json";
    private const int SlotsOfPage = 4;

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var scenarios = pack.Get<StartBonusesConfig>("configs/start_bonuses").scenariosStartBonuses;
        return Find.Differences("the scenario", pack.Scenarios.Select(scenario => scenario.Id).ToArray(), Array.ConvertAll(scenarios, row => row.scenarioId), File).Concat(
            from scenario in scenarios
            from fault in FindFaults(scenario.startBonuses, $"{File}: {scenario.scenarioId}")
            select fault);
    }

    private static IEnumerable<string> FindFaults(StartBonusParameters[] bonuses, string place)
    {
        var levels = bonuses.Select(bonus => bonus.level).ToArray();
        return
        [
            .. Find.Repeated("the index", bonuses.Select(bonus => bonus.index), place),
            .. from bonus in bonuses where bonus.index < 1 select $"{place}: index {bonus.index} means «no bonus»; begin with 1",
            .. levels is [1, ..] && levels.SequenceEqual(levels.Order()) ? Array.Empty<string>() : [$"{place}: levels must begin with 1 and rise"],
            .. from page in levels.CountBy(level => level) where page.Value < SlotsOfPage select $"{place}: level {page.Key} has {page.Value} bonuses, the page shows {SlotsOfPage}",
        ];
    }
}

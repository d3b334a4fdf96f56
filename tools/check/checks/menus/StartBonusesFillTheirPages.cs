namespace MapRoom.ContentCheck;

/// <summary>Does each scenario have start bonuses from level 1 on, four or more a page, numbered from 1?</summary>
public sealed class StartBonusesFillTheirPages : IContentCheck
{
    private const string Address = "configs/start_bonuses";
    private const int SlotsOfPage = 4;

    public void Run(Pack pack, Faults faults)
    {
        var scenarios = pack.Get<StartBonusesConfig>(Address).scenariosStartBonuses;
        faults.In(Address).Exactly("scenario", scenarios.Select(row => row.scenarioId), pack.ScenarioIds);
        foreach (var scenario in scenarios)
            Check(scenario.startBonuses, faults.In(Address).At(scenario.scenarioId));
    }

    private static void Check(StartBonusParameters[] bonuses, Faults faults)
    {
        var levels = Array.ConvertAll(bonuses, bonus => bonus.level);
        faults.Once("index", bonuses.Select(bonus => bonus.index));
        faults.Expect(bonuses.All(bonus => bonus.index > 0), "an index below 1 means «no bonus»; begin with 1");
        faults.Expect(levels is [1, ..] && levels.SequenceEqual(levels.Order()), "levels must begin with 1 and rise");
        foreach (var (level, count) in levels.CountBy(level => level))
            faults.Expect(count >= SlotsOfPage, $"level {level} has {count} bonuses, its page shows {SlotsOfPage}");
    }
}

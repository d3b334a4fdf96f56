/*
 * Plays one country's missions in fresh trials, one for each seed and way of playing, and turns
 * the counted wins into a row for each mission.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Tries the missions of one country with every seed.</summary>
internal sealed class CountryTrials(string scenario, int country, MissionsOptions options)
{
    /// <summary>
    /// With the first seed 1 and five seeds this gives 1 to 5.
    /// </summary>
    private IEnumerable<int> Seeds => Enumerable.Range(options.FirstSeed, options.Seeds);

    public MissionRow[] Run()
    {
        // One idle war per seed answers for all missions at once, so the list is made once and
        // later read by the mission's place.
        var idleWars = Seeds.Select(seed => Try(seed, trial => trial.PlayWithoutOrders())).ToList();
        // The facts are copied into a list inside the callback, because the trial is disposed as
        // soon as it returns.
        var missions = Try(options.FirstSeed, trial => trial.Missions.Select(mission =>
            (mission.index, Title: mission.localizedNameId, SuitsComputer: MissionTrial.CanComputerAimAt(mission.victoryGoal),
            CountsPurchases: MissionTrial.CountsPurchases(mission.victoryGoal))).ToList());
        return
        [
            .. missions.Select((mission, place) => new MissionRow(scenario, country, mission.index, mission.Title, options.Seeds,
                IdleWins: idleWars.Count(wins => wins[place]),
                BuyerWins: mission.CountsPurchases ? CountBuyerWins(place) : null,
                ComputerWins: mission.SuitsComputer && (place == 0 || options.TriesAll) ? CountComputerWins(place) : null)),
        ];
    }

    private int CountBuyerWins(int place) => Seeds.Count(seed => Try(seed, trial => trial.PlayWithPurchases(trial.Missions[place])));

    private int CountComputerWins(int place) => Seeds.Count(seed => Try(seed, trial => trial.PlayWithComputer(trial.Missions[place])));

    private T Try<T>(int seed, Func<MissionTrial, T> play)
    {
        using var trial = new MissionTrial(scenario, country, seed);
        return play(trial);
    }
}

namespace MapRoom.Tests.Kit;

/// <summary>
/// Tries the missions of one country in a war without a person. A mission's goals only watch the battle, so one war can
/// decide several missions at once; it ends as soon as all of them are decided.
/// </summary>
public sealed class MissionTrial(string scenario, int countryId, int seed) : IDisposable
{
    /// <summary>Longer than any deadline. A mission without one that is still open by then is not won.</summary>
    private const int LastTurn = 80;

    private readonly ComputerWar _war = new(seed, scenario, countryId);

    public IReadOnlyList<IMissionInfo> Missions =>
        [.. _war.Get<IMissionsRepository>().GetScenario(scenario).GetCountryById(countryId).missions];

    /// <summary>The computer neither saves up nor negotiates.</summary>
    public static bool CanComputerAimAt(ITaskInfo goal) =>
        GetLeaves(goal).All(leaf => leaf.type is not (TaskType.AccumulateResources or TaskType.DiplomacyAction));

    /// <summary>Only such a goal can be bought.</summary>
    public static bool CountsPurchases(ITaskInfo goal) => GetLeaves(goal).Any(leaf => leaf is ITaskInfo<HireReinforcementsParameters>);

    /// <summary>For each mission, whether a player wins it who only ends his turns and answers what he is asked.</summary>
    public bool[] PlayWithoutOrders() => Play(Missions, _war.PlayRoundWithoutOrders);

    /// <summary>Whether a player wins it who buys the units that the goal counts and gives no orders.</summary>
    public bool PlayWithPurchases(IMissionInfo mission)
    {
        var goals = GetLeaves(mission.victoryGoal).ToList();
        var buyer = _war.Get<ServiceContainer>().Create<GoalBuyer>(goals);
        return Play([mission], () =>
        {
            buyer.Buy();
            _war.PlayRoundWithoutOrders();
        })[0];
    }

    /// <summary>The computer never starts a war by itself, so the wars that the goal needs are declared for it.</summary>
    public bool PlayWithComputer(IMissionInfo mission)
    {
        var goals = GetLeaves(mission.victoryGoal).ToList();
        var owners = goals.OfType<ITaskInfo<CaptureProvincesTaskParameters>>()
            .SelectMany(goal => goal.parameters.provincesIds ?? []).Select(_war.Battle.GetProvinceOwnerId);
        var victims = goals.OfType<ITaskInfo<DestroyDivisionsParameters>>().Select(goal => goal.parameters.countryId).OfType<int>();
        foreach (var enemy in owners.Concat(victims).Distinct().ToList())
            DeclareWarIfNeutral(enemy);
        return Play([mission], _war.PlayRound)[0];
    }

    public void Dispose() => _war.Dispose();

    private static IEnumerable<ITaskInfo> GetLeaves(ITaskInfo goal) =>
        goal is TaskGroupInfo group ? group.parameters.SelectMany(GetLeaves) : [goal];

    private void DeclareWarIfNeutral(int otherId)
    {
        var relations = _war.Get<ICountriesRelationsProvider>();
        if (otherId != countryId
            && relations.GetCountriesRelations(countryId, otherId, includeDestroyedCountries: false) == CountriesRelations.Neutral)
            _war.Get<IDiplomacyModel>().StartWarWith(otherId);
    }

    private bool[] Play(IEnumerable<IMissionInfo> missions, Action playRound)
    {
        var trackers = missions.Select(Track).ToArray();
        while (_war.Battle.turnNumber <= LastTurn && trackers.Any(tracker => !tracker.userWonBattle && !tracker.userFailedBattle))
            playRound();
        return Array.ConvertAll(trackers, tracker => tracker.userWonBattle);
    }

    private EndGameTracker Track(IMissionInfo mission)
    {
        var factory = _war.Get<ITasksFactory>();
        var tracker = new EndGameTracker(_war.Players, _war.Get<ITasksUpdateNotifier>(), _war.Battle, _war.Get<IBattleCommandsQueue>());
        tracker.SetGoals(mission.victoryGoal.CreateBattleTask(factory), mission.defeatGoal.CreateBattleTask(factory));
        return tracker;
    }
}

using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>A task of each kind that the content uses, for Germany in 1939 against computer players who pass.</summary>
public sealed class SpecialTaskKindsTests
{
    private static readonly SpecialTasksList[] Lists =
        Json.Read<SpecialTasksConfig>(new ContentFolder(Folders.Content), "configs/spec_tasks").tasks;

    private readonly Stub<IDiplomacyController> _diplomacyWindow = new();

    public static TheoryData<TaskType> Kinds => [.. Lists.SelectMany(list => list.tasks).Select(KindOf).Distinct()];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_task_of_the_content_can_be_completed_in_its_turns(TaskType kind)
    {
        using var battle = new EuropeBattle(EuropeNation.Germany, seed: 1, change: plan => plan.Installers.Add(new Bindings(BindTasks)));
        var tasks = battle.Get<IActiveSpecialTaskController>();
        var task = Lists.First(list => list is { countryId: EuropeNation.Germany, scenarioId: "Europe1939" }).tasks
            .First(it => KindOf(it) == kind && tasks.TryActivateTask(it));
        var reward = 0;
        tasks.OnTaskCompleted += (_, experience) => reward += experience;

        while (tasks.isTaskActivated)
        {
            WorkOn(battle, task.taskParameters.rootTask);
            battle.EndTurn();
        }

        Assert.Equal((task.expReward, false), (reward, tasks.hasFailedTasks));
    }

    private static TaskType KindOf(SpecialTaskParameters task) => task.taskParameters.rootTask.taskType;

    private void BindTasks(ServiceContainer container)
    {
        var window = new ServiceContainer(container);
        window.BindInstance(_diplomacyWindow.Object);
        container.BindInstance<ITasksFactory>(new TasksFactory(window));
        container.Bind<ITaskCreator, BattleTaskCreator>();
        container.Bind<IActiveSpecialTaskController, ActiveSpecialTaskController>();
    }

    private void WorkOn(EuropeBattle battle, TaskParameters task)
    {
        var user = battle.Battle.userPlayer;
        var home = user.GetAllProvinces("land");
        switch (task.taskType)
        {
            case TaskType.AccumulateResources:
                user.availableResources += 1000;
                break;
            case TaskType.HireReinforcements or TaskType.IncreaseMilitaryPower:
                home.ForEach(province => battle.Get<IReinforcementsQueue>()
                    .Enqueue(ReinforcementsType.LandTroops, user.country.id, TroopsUnitType.Tanks, unitsAmount: 1, province));
                break;
            case TaskType.Research:
                Research(battle.Get<IScienceRepository>().GetScienceFor(user.country.id)!);
                break;
            case TaskType.DiplomacyAction:
                var action = TaskJson.Read<DiplomacyActionTaskParameters>(task.parameters).action;
                _diplomacyWindow.Raise(nameof(IDiplomacyController.OnDiplomacyActionPerformed), action, EuropeNation.Poland);
                break;
            default:
                Conquer(battle, EuropeNation.Poland);
                Conquer(battle, EuropeNation.France);
                break;
        }
    }

    private static void Research(ICountryScience science)
    {
        var open = science.availableTreesTypes.SelectMany(tree => science.GetScienceTree(tree).allTechs)
            .Where(technology => technology.state == TreeElementState.Unlockable).OrderBy(technology => technology.duration);
        foreach (var technology in open.Take(science.canStartTechnologiesAmount).ToArray())
            science.StartResearch(technology.scienceTree, technology.index);
    }

    /// <summary>All but the capital, with fresh tanks from the sea.</summary>
    private static void Conquer(EuropeBattle battle, int countryId)
    {
        foreach (var province in battle.PlayerOf(countryId).GetAllProvinces("land").Where(id => !battle.Battle.IsProvinceCapital(id)))
        {
            battle.Order(BattleCommandType.Attack, source: -1, province, battle.Recruit(12, TroopsUnitType.Tanks));
            battle.Apply();
        }
    }
}

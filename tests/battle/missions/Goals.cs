using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Makes the goals of a mission in a small battle, from the same texts as the configuration.</summary>
internal sealed class Goals : IInstaller
{
    private static readonly string[] WithCounter =
        ["[counter]", "[provinces_counter]", "[amount_counter]", "[countries_counter]", "[provinces_left]"];

    public void Install(ServiceContainer container)
    {
        container.BindInstance<IInterpreter>(new TermsWithPlaces());
        container.Bind<IProvincesLocalizator, ProvinceNumbers>();
        container.BindInstance(new Stub<IUnitsLocalizator>()
            .Do(nameof(IUnitsLocalizator.GetNameOfUnitsType), (TroopsUnitType type) => type.ToString()).Object);
        container.Bind<ITaskParser, TaskParser>();
        container.Bind<ITasksFactory, TasksFactory>();
        container.Bind<ITasksUpdateNotifier, TasksUpdateNotifier>(eager: true);
        container.BindInterfaces<EndGameTracker>(eager: true);
    }

    public static TaskParameters Leaf(TaskType type, string parameters, int id = 0) => new(id, type, parameters, "term", []);

    public static FullTaskParameters Group(TaskType type, params TaskParameters[] goals) =>
        new(new TaskParameters(-1, type, "", "group", [.. goals.Select(goal => goal.id)]), goals);

    public static ITask Create(SmallBattle battle, FullTaskParameters goal) =>
        battle.Get<ITaskParser>().ParseTask(goal).CreateBattleTask(battle.Get<ITasksFactory>());

    public static ITask Create(SmallBattle battle, TaskType type, string parameters) =>
        Create(battle, new FullTaskParameters(Leaf(type, parameters), []));

    /// <summary>Every text is its key; the long ones also have all places for counters.</summary>
    private sealed class TermsWithPlaces : IInterpreter
    {
        public string Translate(string key) =>
            key.EndsWith("_WITH_COUNTER", StringComparison.Ordinal) ? string.Join("|", WithCounter) : key;
    }

    private sealed class ProvinceNumbers : IProvincesLocalizator
    {
        public string GetProvinceName(int provinceId) => $"#{provinceId}";
    }
}

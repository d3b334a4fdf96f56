namespace MapRoom.ContentCheck;

/// <summary>Do the texts exist whose terms the code builds from the names of its kinds?</summary>
public sealed class TextsBuiltFromNamesExist : IContentCheck
{
    private static readonly string[] Languages = ["EN", "RU", "FR", "DE", "ES", "PT-BR", "KO"];
    private static readonly TaskType[] TasksByUnitType = [TaskType.DestroyDivisions, TaskType.HireReinforcements];

    public void Run(Pack pack, Faults faults) => faults.At("terms that the code builds").Known("text", Terms(pack), pack.Terms);

    private static IEnumerable<string> Terms(Pack pack) =>
    [
        .. Names<ScienceTreeType>().Select(name => $"science/ID_{name}_TREE"),
        .. Names<DiplomacyAction>().Select(name => $"diplomacy/ID_{name}_ACTION"),
        .. Names<ReadinessChangeAction>().Select(name => $"battle/ID_GKV_{name}_ACTION"),
        .. Names<StartBonusType>().Select(name => $"start_bonuses/ID_START_BONUS_{name}"),
        .. Languages.Select(code => $"common/ID_{code}_LANGUAGE_NAME"),
        .. Counters().Select(name => $"battle/ID_BATTLE_HUD_{name}"),
        .. Counters().Select(name => $"battle/ID_BATTLE_HUD_{name}_INFO"),
        .. pack.Get<MapsParameters>("configs/maps").maps.Select(map => $"map/ID_{map.name.ToUpperInvariant()}_MAP"),
    ];

    private static IEnumerable<string> Counters() =>
        Names<TaskType>().Except([.. Goal.Groups.Concat(TasksByUnitType).Select(NameOf)])
            .Concat(from task in TasksByUnitType from type in Names<TroopsUnitType>() select NameOf(task) + type);

    private static IEnumerable<string> Names<T>() where T : struct, Enum => Enum.GetValues<T>().Select(NameOf);

    private static string NameOf<T>(T value) where T : struct, Enum => value.ToString().ToUpperInvariant();
}

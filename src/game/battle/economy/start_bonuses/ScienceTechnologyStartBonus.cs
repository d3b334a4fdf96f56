namespace MapRoom.Economy;

/// <summary>One technology for free, drawn among those of a tree that could be started.</summary>
public sealed class ScienceTechnologyStartBonus(IPlayer userPlayer, IScienceRepository scienceRepository, IRandom random)
    : BaseObject, IBattleStartBonus
{
    private static readonly ScienceTreeType[] MilitaryScience =
        [ScienceTreeType.Artillery, ScienceTreeType.Enginery, ScienceTreeType.Infantry];
    private static readonly ScienceTreeType[] NonMilitaryScience =
        [ScienceTreeType.Diplomacy, ScienceTreeType.Economy, ScienceTreeType.Science];

    public IEnumerator Apply(string parameters)
    {
        var treeType = ChooseTree(Json.Parse<BonusScienceTechnologyParameters>(parameters, "a start bonus").scienceTree);
        var tree = scienceRepository.GetScienceFor(userPlayer.country.id).GetScienceTree(treeType);
        var open = tree.allTechs.Where(technology => technology.state == TreeElementState.Unlockable).ToArray();
        if (open.Length > 0)
            Draw(open).logic!.StartUnlock(turns: 0);
        yield break;
    }

    private ScienceTreeType ChooseTree(string name) => name switch
    {
        "Military" => Draw(MilitaryScience),
        "NonMilitary" => Draw(NonMilitaryScience),
        _ => Enum.Parse<ScienceTreeType>(name),
    };

    private T Draw<T>(T[] choices) => choices[random.Between(0, choices.Length)];
}

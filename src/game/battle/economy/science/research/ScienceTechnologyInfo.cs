/*
 * Joins the fixed record of a technology with its live logic, its prerequisites and the country's
 * bonuses. Price and duration are worked out on each read, so they follow the bonuses. The state
 * combines the logic's own state with the prerequisites, which ScienceTreeBuilder adds once the
 * whole tree exists.
 */
namespace MapRoom.Economy;

public sealed class ScienceTechnologyInfo(
    TechnologyParameters technologyParameters, ScienceTreeType scienceTree, IScienceTechnology? logic, Sprite? icon,
    IScienceBonusesProvider scienceBonusesProvider)
    : BaseObject, IScienceTechnologyInfo
{
    private readonly List<IScienceTechnologyInfo> _blockingTechs = [];

    public IScienceTechnology? logic { get; } = logic;

    public ScienceTreeType scienceTree { get; } = scienceTree;

    public Sprite? icon { get; } = icon;

    public int index => technologyParameters.index;

    public int linePosition => technologyParameters.linePosition;

    public int columnPosition => technologyParameters.columnPosition;

    public IReadOnlyList<int> blockingIndexes => technologyParameters.blockingTechs;

    public IReadOnlyList<IScienceTechnologyInfo> blockingTechs => _blockingTechs;

    public bool isAllBlocking => technologyParameters.isAllBlocking;

    public string nameId => technologyParameters.nameId;

    public string shortDescriptionId => technologyParameters.shortDescriptionId;

    public string fullDescriptionId => technologyParameters.fullDescriptionId;

    public bool isBlockedInScenario => logic == null;

    public int price => scienceBonusesProvider.GetTechnologyResearchPrice(scienceTree, technologyParameters.price);

    /// <summary>
    /// Kept at 1 or more because StartUnlock takes 0 turns to mean researched at once.
    /// </summary>
    public int duration => Math.Max(1, scienceBonusesProvider.GetTechnologyResearchTime(scienceTree, technologyParameters.duration));

    /// <summary>
    /// Whole percent, rounded down: with 2 of 3 turns left, (3 - 2) * 100 / 3 gives 33. It is 0 for
    /// a blocked technology and for one that was never given turns, which also avoids a division by
    /// zero.
    /// </summary>
    public int progress => logic is { duration: > 0 } ? (logic.duration - logic.turnsLeft) * 100 / logic.duration : 0;

    /// <summary>
    /// Unlockable arises only here, from a Locked logic whose prerequisites are met. Without logic
    /// the technology stays Locked whatever its prerequisites.
    /// </summary>
    public TreeElementState state => logic?.state switch
    {
        null => TreeElementState.Locked,
        TreeElementState.Locked when arePrerequisitesMet => TreeElementState.Unlockable,
        { } own => own,
    };

    /// <summary>
    /// The empty list needs its own test, because Exists would find nothing in it and a first
    /// technology could never start.
    /// </summary>
    private bool arePrerequisitesMet =>
        _blockingTechs.Count == 0 || (isAllBlocking ? _blockingTechs.TrueForAll(IsResearched) : _blockingTechs.Exists(IsResearched));

    public void AddBlockingTech(IScienceTechnologyInfo technology) => _blockingTechs.Add(technology);

    private static bool IsResearched(IScienceTechnologyInfo technology) => technology.logic?.state == TreeElementState.Unlocked;
}

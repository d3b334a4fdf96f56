/*
 * Keeps one country's research: its trees by type and the technologies now in progress.
 * StartResearch puts a technology on the running list, IncreaseProgress moves each of them one
 * turn on and takes the finished ones off, and both report through events. Trees must be added
 * before they are looked up or restored. Restoring rebuilds the running list from the saved
 * states.
 */
namespace MapRoom.Economy;

public sealed class CountryScience(ICountry country, IScienceBonusesProvider scienceBonusesProvider) : BaseObject, ICountryScience
{
    /// <summary>
    /// Several unit types share one tree. The dictionary keeps its order, so GetAffectedUnitsTypes
    /// gives Submarine, Destroyer, Cruiser, Battleship for Fleet.
    /// </summary>
    private static readonly OrderedDictionary<TroopsUnitType, ScienceTreeType> TreesForUnits = new()
    {
        [TroopsUnitType.Infantry] = ScienceTreeType.Infantry,
        [TroopsUnitType.EliteInfantry] = ScienceTreeType.Infantry,
        [TroopsUnitType.Motorized] = ScienceTreeType.Enginery,
        [TroopsUnitType.Tanks] = ScienceTreeType.Enginery,
        [TroopsUnitType.RocketArtillery] = ScienceTreeType.Artillery,
        [TroopsUnitType.FieldArtillery] = ScienceTreeType.Artillery,
        [TroopsUnitType.Bomber] = ScienceTreeType.Aviation,
        [TroopsUnitType.Fighter] = ScienceTreeType.Aviation,
        [TroopsUnitType.Submarine] = ScienceTreeType.Fleet,
        [TroopsUnitType.Destroyer] = ScienceTreeType.Fleet,
        [TroopsUnitType.Cruiser] = ScienceTreeType.Fleet,
        [TroopsUnitType.Battleship] = ScienceTreeType.Fleet,
    };

    private readonly OrderedDictionary<ScienceTreeType, IScienceTree> _scienceTrees = [];
    /// <summary>
    /// Must match the technologies whose state is InProgress; StartResearch, IncreaseProgress and
    /// RestoreTree keep it so.
    /// </summary>
    private readonly List<IScienceTechnologyInfo> _researchingTechs = [];

    public event ResearchStartedDelegate? OnResearchStarted;

    public event ResearchCompletedDelegate? OnResearchCompleted;

    /// <summary>
    /// The science level with its bonuses is the number of researches that may run at once: a level
    /// of 3 with 2 running leaves 1. StartResearch leaves this check to its caller.
    /// </summary>
    public int canStartTechnologiesAmount => scienceBonusesProvider.GetScienceLevel(country.scienceLevel) - _researchingTechs.Count;

    public int currentCompletedResearchesCount => _scienceTrees.Keys.Sum(GetCompletedResearchesCountFor);

    public IReadOnlyCollection<ScienceTreeType> availableTreesTypes => _scienceTrees.Keys;

    /// <summary>
    /// Depends on the numbers of ScienceTreeType: Artillery and whatever has a lower number count
    /// as military, so the number given to a new tree decides its side.
    /// </summary>
    public static bool IsMilitaryTree(ScienceTreeType treeType) => treeType <= ScienceTreeType.Artillery;

    public static string GetNameIdOfTree(ScienceTreeType treeType) => $"science/ID_{treeType.ToString().ToUpperInvariant()}_TREE";

    public static IReadOnlyList<TroopsUnitType> GetAffectedUnitsTypes(ScienceTreeType treeType) =>
        [.. TreesForUnits.Where(pair => pair.Value == treeType).Select(pair => pair.Key)];

    public void AddTree(ScienceTreeType treeType, IScienceTree tree) => _scienceTrees.Add(treeType, tree);

    public IScienceTree GetScienceTree(ScienceTreeType treeType) =>
        _scienceTrees.GetValueOrDefault(treeType) ?? throw new InvalidDataException($"Country {country.id} has no tree {treeType}");

    public IScienceTree GetScienceTreeFor(TroopsUnitType unitType) => GetScienceTree(TreesForUnits[unitType]);

    /// <summary>
    /// Includes technologies known from the start and passes over blocked ones, which have no
    /// logic.
    /// </summary>
    public int GetCompletedResearchesCountFor(ScienceTreeType tree) =>
        GetScienceTree(tree).allTechs.Count(static tech => tech.logic?.state == TreeElementState.Unlocked);

    public void StartResearch(ScienceTreeType treeType, int technologyIndex)
    {
        var info = GetScienceTree(treeType).GetTechnologyWith(technologyIndex);
        var logic = info.logic
            ?? throw new InvalidOperationException($"Technology {technologyIndex} of {treeType} is blocked in this scenario");
        // The duration is taken with the bonuses of this moment and handed over as a number, so a
        // bonus gained later does not shorten a running research.
        logic.StartUnlock(info.duration);
        _researchingTechs.Add(info);
        OnResearchStarted?.Invoke(info);
    }

    /// <summary>Backwards, so that a research which a listener starts waits for the next turn.</summary>
    public void IncreaseProgress()
    {
        for (var i = _researchingTechs.Count - 1; i >= 0; i--)
        {
            var info = _researchingTechs[i];
            // The logic is present here: StartResearch refuses a technology without one, and
            // RestoreTree lists only those InProgress, while a blocked one is Locked.
            if (!info.logic!.OnUnlockStep())
                continue;
            // Removed before the event, so that a listener already finds the slot free.
            _researchingTechs.RemoveAt(i);
            OnResearchCompleted?.Invoke(country.id, info);
        }
    }

    public void SaveInternalStateTo(BinaryWriter writer)
    {
        writer.Write(_scienceTrees.Count);
        foreach (var (type, tree) in _scienceTrees)
        {
            writer.Write((int)type);
            writer.Write(tree.allTechs.Count);
            foreach (var info in tree.allTechs)
            {
                // A blocked technology writes its index alone, and RestoreTree reads no more for
                // it. The same technologies must be blocked on saving and on loading, or the
                // reader loses its place.
                writer.Write(info.index);
                info.logic?.SaveInternalStateTo(writer);
            }
        }
    }

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        _researchingTechs.Clear();
        // A tree takes at least its type and its count of technologies, two integers or 8 bytes.
        // An unknown type makes GetScienceTree throw.
        for (var trees = reader.ReadCount(2 * sizeof(int)); trees > 0; trees--)
            RestoreTree(GetScienceTree((ScienceTreeType)reader.ReadInt32()), reader);
    }

    private void RestoreTree(IScienceTree tree, BinaryReader reader)
    {
        for (var techs = reader.ReadCount(sizeof(int)); techs > 0; techs--)
        {
            var info = tree.GetTechnologyWith(reader.ReadInt32());
            info.logic?.RestoreInternalStateFrom(reader);
            if (info.state == TreeElementState.InProgress)
                _researchingTechs.Add(info);
        }
    }
}

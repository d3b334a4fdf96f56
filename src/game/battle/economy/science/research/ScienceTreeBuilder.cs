/*
 * Build adds the technologies depth first, prerequisites before those that need them, and gives
 * each one of three fates: absent and left out, blocked and added without logic, or added with
 * logic. A second pass links each technology to its prerequisites. The sets and the tree live in
 * fields, so a builder serves for one Build.
 */
namespace MapRoom.Economy;

/// <summary>Makes one tree of one country from its records and from what the scenario or the country changes in it.</summary>
internal sealed class ScienceTreeBuilder(
    ScienceTreeParameters parameters, ScienceTreeCustomization customization,
    Func<TechnologyParameters, IScienceTechnology> createLogic,
    Func<TechnologyParameters, IScienceTechnology?, IScienceTechnologyInfo> createInfo)
{
    /// <summary>
    /// These hold technology indexes. One that is met but not yet classified is still on the path
    /// of the recursion in Add.
    /// </summary>
    private readonly HashSet<int> _met = [], _classified = [], _absent = [], _blocked = [];
    private readonly ScienceTree _tree = new();

    public ScienceTree Build()
    {
        foreach (var technology in parameters.techs)
            Add(technology);
        // A technology that needs any one of several stays in the tree while some of them are
        // absent; this pass refuses it, as there is nothing to link to.
        foreach (var info in _tree.allTechs)
            foreach (var index in info.blockingIndexes)
                info.AddBlockingTech(_absent.Contains(index)
                    ? throw Fault(info.index, $"needs the absent {index}")
                    : _tree.GetTechnologyWith(index));
        return _tree;
    }

    /// <summary>
    /// Tells whether losing these indexes cuts the technology off. With prerequisites 3 and 4 and
    /// only 3 lost, it does if all are needed and does not if any one will do. The length test
    /// matters because All is true for an empty array.
    /// </summary>
    private static bool IsTechBlockingBy(TechnologyParameters technology, ICollection<int> indexes) =>
        technology.blockingTechs.Length > 0
        && (technology.isAllBlocking ? technology.blockingTechs.Any(indexes.Contains) : technology.blockingTechs.All(indexes.Contains));

    private void Add(TechnologyParameters technology)
    {
        if (_classified.Contains(technology.index))
            return;
        // Coming back to an unfinished technology means a circle: if 1 needs 2 and 2 needs 1, the
        // second visit to 1 throws instead of recursing without end.
        if (!_met.Add(technology.index))
            throw Fault(technology.index, "is its own prerequisite");
        foreach (var index in technology.blockingTechs)
            Add(Array.Find(parameters.techs, other => other.index == index) ?? throw Fault(technology.index, $"needs the unknown {index}"));
        Classify(technology);
        _classified.Add(technology.index);
    }

    private void Classify(TechnologyParameters technology)
    {
        // Works only after the prerequisites are classified, since absence and blocking are passed
        // on from them.
        if ((technology.isAdditional && !customization.additionalTechs.Contains(technology.index)) || IsTechBlockingBy(technology, _absent))
        {
            _absent.Add(technology.index);
            return;
        }
        // A final technology can itself be researched; blocking begins with those that need it and
        // goes on to those that need them.
        var isBlocked = IsTechBlockingBy(technology, customization.finalTechs) || IsTechBlockingBy(technology, _blocked);
        if (isBlocked)
            _blocked.Add(technology.index);
        _tree.AddTechnology(createInfo(technology, isBlocked ? null : createLogic(technology)));
    }

    private InvalidDataException Fault(int index, string what) => new($"configs/science: technology {index} of {parameters.type} {what}");
}

/*
 * Keeps technologies in the order in which they are added, which ScienceTreeBuilder arranges with
 * prerequisites first. They are looked up by their own index, not by their place in the list.
 */
namespace MapRoom.Economy;

public sealed class ScienceTree : BaseObject, IScienceTree
{
    private readonly List<IScienceTechnologyInfo> _techs = [];

    public IReadOnlyList<IScienceTechnologyInfo> allTechs => _techs;

    public IScienceTechnologyInfo GetTechnologyWith(int index) =>
        _techs.Find(tech => tech.index == index) ?? throw new InvalidDataException($"The tree has no technology {index}");

    public void AddTechnology(IScienceTechnologyInfo technology) => _techs.Add(technology);
}

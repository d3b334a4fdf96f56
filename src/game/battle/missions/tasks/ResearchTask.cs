using MapRoom.Economy;

namespace MapRoom.Missions;

/// <summary>The player completes one named research, or a number of them in some trees.</summary>
public sealed class ResearchTask : CountingTask<ResearchTaskParameters>
{
    private readonly ICountryScience _countryScience;
    private readonly IScienceTechnologyInfo? _namedTechnology;

    public ResearchTask(
        ITaskInfo<ResearchTaskParameters> info, IScienceRepository scienceRepository, IBattleConfig battleConfig, IInterpreter interpreter)
        : base(info, info.parameters.amount)
    {
        _countryScience = scienceRepository.GetScienceFor(battleConfig.userCountryId);
        _namedTechnology = FindNamedTechnology();
        if (_namedTechnology != null)
            FillName(interpreter.Translate(_namedTechnology.nameId));
        UpdateCounter();
        _countryScience.OnResearchCompleted += OnResearchCompleted;
    }

    private IEnumerable<ScienceTreeType> trees => parameters.trees is { Length: > 0 } named ? named : _countryScience.availableTreesTypes;

    public override bool CheckForFeasibility() => _namedTechnology == null
        ? trees.SelectMany(tree => _countryScience.GetScienceTree(tree).allTechs).Count(IsLeftToResearch) >= parameters.amount
        : IsLeftToResearch(_namedTechnology);

    private static bool IsLeftToResearch(IScienceTechnologyInfo technology) =>
        !technology.isBlockedInScenario && technology.state != TreeElementState.Unlocked;

    private IScienceTechnologyInfo? FindNamedTechnology() => parameters switch
    {
        { researchIndex: null } => null,
        { researchIndex: { } index, trees: [var tree, ..] } => _countryScience.GetScienceTree(tree).GetTechnologyWith(index),
        _ => throw new InvalidDataException($"The goal «{shortDescription}» names a technology, but not its tree"),
    };

    private void FillName(string name)
    {
        shortDescription = shortDescription.Fill("[research]", name);
        fullDescription = fullDescription.Fill("[research]", name);
    }

    private void OnResearchCompleted(int countryId, IScienceTechnologyInfo technology)
    {
        if (_namedTechnology == null ? !trees.Contains(technology.scienceTree) : technology != _namedTechnology)
            return;
        currentAmount++;
        TaskStateUpdated();
    }
}

namespace MapRoom.Economy;

public sealed class TechnologyDetailedInfo(IScienceTechnologyInfo technology, bool hasFreeProject) : BaseObject, ITechnologyDetailedInfo
{
    public string nameId => technology.nameId;

    public string descriptionId => technology.shortDescriptionId;

    public int price => technology.price;

    public int duration => technology.logic is { state: TreeElementState.InProgress } running ? running.turnsLeft : technology.duration;

    public bool isBlocked => technology.isBlockedInScenario;

    public bool canBeStarted => status == ResearchStatus.Available;

    public ResearchStatus status { get; private set; } = technology.state switch
    {
        TreeElementState.Unlocked => ResearchStatus.Researched,
        TreeElementState.InProgress => ResearchStatus.InProgress,
        TreeElementState.Unlockable => hasFreeProject ? ResearchStatus.Available : ResearchStatus.NoFreeProject,
        _ when technology.isBlockedInScenario => ResearchStatus.Blocked,
        _ => technology.isAllBlocking ? ResearchStatus.NeedsAll : ResearchStatus.NeedsAny,
    };

    public IReadOnlyList<string> missingNameIds =>
        [.. technology.blockingTechs.Where(tech => tech.logic is { state: not TreeElementState.Unlocked }).Select(tech => tech.nameId)];

    public void SetIsEnoughResources(bool isEnoughResources)
    {
        if (canBeStarted && !isEnoughResources)
            status = ResearchStatus.NoResources;
    }
}

namespace MapRoom.Economy;

/// <summary>Whether a research can be started now, and if not, why.</summary>
public enum ResearchStatus
{
    Available,
    Researched,
    InProgress,
    Blocked,
    NeedsAll,
    NeedsAny,
    NoFreeProject,
    NoResources,
}

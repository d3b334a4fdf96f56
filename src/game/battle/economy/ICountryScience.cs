namespace MapRoom.Economy;

public delegate void ResearchStartedDelegate(IScienceTechnologyInfo technologyInfo);
public delegate void ResearchCompletedDelegate(int countryId, IScienceTechnologyInfo technologyInfo);

/// <summary>The trees of one country and its running researches.</summary>
public interface ICountryScience
{
    event ResearchStartedDelegate OnResearchStarted;

    /// <summary>The technology's effect is in force already. Not raised for technologies that were given for free.</summary>
    event ResearchCompletedDelegate OnResearchCompleted;

    /// <summary>How many more researches may start now; negative when a bonus has ended meanwhile.</summary>
    int canStartTechnologiesAmount { get; }

    int currentCompletedResearchesCount { get; }

    IReadOnlyCollection<ScienceTreeType> availableTreesTypes { get; }

    /// <summary>Checks nothing and charges nothing: both are the caller's.</summary>
    void StartResearch(ScienceTreeType treeType, int technologyIndex);

    void IncreaseProgress();

    IScienceTree GetScienceTree(ScienceTreeType treeType);

    /// <summary>Technologies that were known from the start count too.</summary>
    int GetCompletedResearchesCountFor(ScienceTreeType tree);

    /// <summary>The tree that improves the unit type.</summary>
    IScienceTree GetScienceTreeFor(TroopsUnitType unitType);

    void SaveInternalStateTo(BinaryWriter writer);

    void RestoreInternalStateFrom(BinaryReader reader);
}

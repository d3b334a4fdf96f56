namespace MapRoom.Economy;

/// <summary>The user's research, as his window and his news need it.</summary>
public interface IScienceInfoProvider
{
    event ResearchCompletedDelegate OnResearchCompleted;

    int canStartTechnologiesAmount { get; }

    IScienceTreeInfo GetScienceTreeInfo(ScienceTreeType treeType);

    IScienceTechnologyInfo GetTechnologyInfo(ScienceTreeType treeType, int technologyIndex);

    ITechnologyDetailedInfo GetTechnologyDetailedInfo(ScienceTreeType treeType, int technologyIndex);

    /// <summary>The caller pays.</summary>
    void StartResearch(ScienceTreeType treeType, int technologyIndex);
}

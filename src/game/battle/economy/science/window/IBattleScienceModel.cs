namespace MapRoom.Economy;

public interface IBattleScienceModel
{
    /// <summary>How many more researches can be started.</summary>
    int currentScienceLevel { get; }

    int resourcesAmount { get; }

    IScienceTreeInfo GetScienceTreeInfo(ScienceTreeType treeType);

    ITechnologyDetailedInfo GetTechnologyDetailedInfo(ScienceTreeType treeType, int technologyIndex);

    /// <summary>Pays and starts.</summary>
    void StartResearch(ScienceTreeType treeType, int techIndex);

    bool IsTechnologyBlockedInScenario(ScienceTreeType treeType, int techIndex);

    void ShowResearchInfo(ScienceTreeType treeType, int techIndex);
}

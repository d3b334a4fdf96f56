namespace MapRoom.Economy;

public delegate void SelectScienceTreeDelegate(ScienceTreeType treeType);
public delegate void SelectImprovementDelegate(ScienceTreeType treeType, int techIndex);

public interface IBattleScienceView
{
    /// <summary>Must be answered at once with <see cref="FillTree"/>.</summary>
    event SelectScienceTreeDelegate OnSelectScienceTree;

    event SelectImprovementDelegate OnSelectImprovement;

    event SelectImprovementDelegate OnStartResearch;

    event SelectImprovementDelegate OnInfo;

    /// <summary>Still false while the window chooses its first technology.</summary>
    bool isOpened { get; }

    void Show();

    void FillTree(IScienceTreeInfo treeInfo);

    void SetImprovementInfo(ITechnologyDetailedInfo info);

    void SetSelectedTechnologyInProgress();

    void SetScienceLevel(int level);

    void SetResourcesAmount(int amount);
}

namespace MapRoom.Economy;

public sealed class UserScienceInfoProvider : AsyncDataInitializer<IScienceRepository, IBattleConfig>, IScienceInfoProvider
{
    private ICountryScience _userScience = null!;

    public event ResearchCompletedDelegate? OnResearchCompleted;

    public int canStartTechnologiesAmount => _userScience.canStartTechnologiesAmount;

    public override IEnumerator LoadData(IScienceRepository scienceRepository, IBattleConfig battleConfig)
    {
        _userScience = scienceRepository.GetScienceFor(battleConfig.userCountryId);
        _userScience.OnResearchCompleted += (countryId, technology) => OnResearchCompleted?.Invoke(countryId, technology);
        yield break;
    }

    public IScienceTreeInfo GetScienceTreeInfo(ScienceTreeType treeType) => new ScienceTreeInfo(_userScience.GetScienceTree(treeType));

    public IScienceTechnologyInfo GetTechnologyInfo(ScienceTreeType treeType, int technologyIndex) =>
        _userScience.GetScienceTree(treeType).GetTechnologyWith(technologyIndex);

    public ITechnologyDetailedInfo GetTechnologyDetailedInfo(ScienceTreeType treeType, int technologyIndex) =>
        new TechnologyDetailedInfo(GetTechnologyInfo(treeType, technologyIndex), hasFreeProject: canStartTechnologiesAmount > 0);

    public void StartResearch(ScienceTreeType treeType, int technologyIndex) => _userScience.StartResearch(treeType, technologyIndex);
}

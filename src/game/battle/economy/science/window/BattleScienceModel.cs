namespace MapRoom.Economy;

public sealed class BattleScienceModel(
    IResearchDetailedInfo researchInfo, IScienceInfoProvider scienceInfoProvider, IResourcesPaymentTransaction resourcesPaymentTransaction)
    : BaseObject, IBattleScienceModel
{
    public int currentScienceLevel => scienceInfoProvider.canStartTechnologiesAmount;

    public int resourcesAmount => resourcesPaymentTransaction.availableResourcesAmount;

    public IScienceTreeInfo GetScienceTreeInfo(ScienceTreeType treeType) => scienceInfoProvider.GetScienceTreeInfo(treeType);

    public ITechnologyDetailedInfo GetTechnologyDetailedInfo(ScienceTreeType treeType, int technologyIndex)
    {
        var info = scienceInfoProvider.GetTechnologyDetailedInfo(treeType, technologyIndex);
        info.SetIsEnoughResources(resourcesAmount >= info.price);
        return info;
    }

    public void StartResearch(ScienceTreeType treeType, int techIndex)
    {
        resourcesPaymentTransaction.PerformPayment(scienceInfoProvider.GetTechnologyInfo(treeType, techIndex).price);
        scienceInfoProvider.StartResearch(treeType, techIndex);
    }

    public bool IsTechnologyBlockedInScenario(ScienceTreeType treeType, int techIndex) =>
        scienceInfoProvider.GetTechnologyInfo(treeType, techIndex).isBlockedInScenario;

    public void ShowResearchInfo(ScienceTreeType treeType, int techIndex) =>
        researchInfo.Show(scienceInfoProvider.GetTechnologyInfo(treeType, techIndex));
}

namespace MapRoom.Economy;

public sealed class ResearchDetailedInfo(IDetailedInfoController detailedInfoController) : BaseObject, IResearchDetailedInfo
{
    public void Show(IScienceTechnologyInfo technologyInfo) => detailedInfoController.Show(new DetailedInfo
    {
        nameId = technologyInfo.nameId,
        descriptionId = technologyInfo.fullDescriptionId,
        researched = technologyInfo.state == TreeElementState.Unlocked,
        isFullUnitParameters = technologyInfo.logic!.isMilitaryParameters,
        icon = technologyInfo.icon,
        infos = technologyInfo.logic.GetParametersInfo(),
    });
}

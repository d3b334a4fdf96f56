using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class FullCountryInfoController : BaseCountryInfoController<IFullCountryInfoView, IFullCountryInfoModel>,
    IFullCountryInfoController
{
    public FullCountryInfoController(
        IGuiWidgetLoader widgetLoader, IFullCountryInfoModel model, IGuiEngine guiEngine, IDiplomacyController diplomacy)
        : base("prefab/ui/widget/battle_country_info", widgetLoader, model, guiEngine) => diplomacy.OnCountryInfoRequested += Show;

    protected override void ShowView(IFullCountryInfoView view)
    {
        view.FillWithStatisticsInfo(model.GetStatisticsInfoFor(countryId));
        view.FillWithDiplomacyInfo(model.GetDiplomacyRelationsInfoFor(countryId));
        base.ShowView(view);
    }
}

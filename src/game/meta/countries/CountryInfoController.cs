/*
 * Connects the country page with its model. The mission selector's request opens the page, a click
 * on the unique ability asks the model for the next one, and the model's event brings the new
 * description back to the view.
 */
namespace MapRoom.Meta;

public sealed class CountryInfoController : BaseCountryInfoController<ICountryInfoView, ICountryInfoModel>, ICountryInfoController
{
    public CountryInfoController(
        IGuiWidgetLoader widgetLoader, ICountryInfoModel model, IGuiEngine guiEngine, IMissionSelector missionSelector)
        : base("prefabs/ui/widget/meta_country_info", widgetLoader, model, guiEngine) => missionSelector.OnCountryInfoViewRequested += Show;

    protected override void SubscribeCustomEvents(ICountryInfoView view)
    {
        // countryId is read at the click, not when the view is connected.
        view.OnUniquePassiveClicked += () => model.TryChangeUniquePassiveAbility(countryId);
        model.OnUniquePassiveAbilityChanged += view.UpdateUniquePassiveAbility;
    }
}

using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

public sealed class AIDivisionsRequestController : AIRequestController, IAIDivisionsRequestController
{
    private readonly IAIDivisionsRequestModel _model;

    public AIDivisionsRequestController(
        IAIDivisionsRequestModel model, IGuiWidgetLoader guiWidgetLoader, INotificationsController notifications, IInterpreter interpreter)
        : base("prefab/ui/widget/diplomacy_divisions_request", model, guiWidgetLoader, notifications, interpreter) => _model = model;

    protected override string termStem => "diplomacy/ID_AI_REQUEST_DIVISIONS_";

    protected override void Give(int countryId) => _model.GiveDivisionsTo(countryId, success =>
    {
        if (success)
            ShowGiven();
        else
            ShowRefused();
    });
}

using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

public sealed class AIResourcesRequestController : AIRequestController, IAIResourcesRequestController
{
    private readonly IAIResourcesRequestModel _model;

    public AIResourcesRequestController(
        IAIResourcesRequestModel model, IGuiWidgetLoader guiWidgetLoader, INotificationsController notifications, IInterpreter interpreter)
        : base("prefab/ui/widget/diplomacy_resources_request", model, guiWidgetLoader, notifications, interpreter) => _model = model;

    protected override string termStem => "diplomacy/ID_AI_REQUEST_RESOURCES_";

    protected override void Give(int countryId) => _model.GiveResourcesTo(countryId, amount =>
    {
        if (amount > 0)
            ShowGiven(amount.ToText());
        else
            ShowRefused();
    });
}

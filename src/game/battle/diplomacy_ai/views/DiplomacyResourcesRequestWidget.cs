namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyResourcesRequestWidget()
    : DiplomacyRequestWidget(DiplomacyAction.OfferResources, "diplomacy/ID_AI_REQUEST_RESOURCES_DESC");

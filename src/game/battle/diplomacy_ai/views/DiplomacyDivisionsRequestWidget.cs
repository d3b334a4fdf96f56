namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyDivisionsRequestWidget()
    : DiplomacyRequestWidget(DiplomacyAction.OfferDivisions, "diplomacy/ID_AI_REQUEST_DIVISIONS_DESC");

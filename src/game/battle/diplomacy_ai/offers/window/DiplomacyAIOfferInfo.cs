namespace MapRoom.DiplomacyAi;

public sealed record DiplomacyAIOfferInfo(
    string headerId, string description, string acceptText, string refuseTextId, bool isAcceptAvailable, DiplomacyAction diplomacyAction)
    : IDiplomacyAIOfferInfo;

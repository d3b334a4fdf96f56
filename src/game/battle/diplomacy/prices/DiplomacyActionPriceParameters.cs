namespace MapRoom.Diplomacy;

public sealed record DiplomacyActionPriceParameters(DiplomacyAction diplomacyAction, int price);

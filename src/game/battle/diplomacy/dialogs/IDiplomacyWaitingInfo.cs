namespace MapRoom.Diplomacy;

public interface IDiplomacyWaitingInfo
{
    DiplomacyAction action { get; }

    Sprite? fromCountryFlag { get; }

    string fromCountryNameId { get; }

    Sprite? toCountryFlag { get; }

    string toCountryNameId { get; }

    bool result { get; }

    string resultId { get; }
}

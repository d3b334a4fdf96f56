namespace MapRoom.Economy;

public interface ICountryShortInfo
{
    Sprite? countryFlag { get; }

    string countryNameId { get; }
}

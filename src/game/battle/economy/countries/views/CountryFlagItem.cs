namespace MapRoom.Economy;

public sealed class CountryFlagItem : PlateView<CountryFlagItem>
{
    private Flag flag = null!;

    public string countryNameId { get; private set; } = "";

    public void FillWith(ICountryShortInfo info)
    {
        flag.Sprite = info.countryFlag;
        countryNameId = info.countryNameId;
        plate.Tooltip = "@" + countryNameId;
    }
}

using MapRoom.Diplomacy;

namespace MapRoom.Hud;

public sealed record CountryStatisticsInfo(int countryId, string countryNameId) : ICountryStatisticsInfo
{
    public bool isUser { get; set; }

    public PlayerRankType rank { get; set; }

    public Sprite? guiFlag { get; set; }

    public int countryIncome { get; set; }

    public float scienceValue { get; set; }

    public float militaryPowerValue { get; set; }

    public float rating { get; set; }

    public int allyIndex { get; set; } = Alliance.LoneIndex;

    public CountriesRelations withUserCountryRelations { get; set; }

    public float countryReadiness { get; set; }
}

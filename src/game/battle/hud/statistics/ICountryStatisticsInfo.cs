using MapRoom.Diplomacy;

namespace MapRoom.Hud;

/// <summary>One row of the statistics.</summary>
public interface ICountryStatisticsInfo
{
    int countryId { get; }

    string countryNameId { get; }

    bool isUser { get; set; }

    PlayerRankType rank { get; set; }

    Sprite? guiFlag { get; set; }

    int countryIncome { get; set; }

    float scienceValue { get; set; }

    float militaryPowerValue { get; set; }

    float rating { get; set; }

    /// <summary>Negative for a country without allies.</summary>
    int allyIndex { get; set; }

    /// <summary>None for the user's own country.</summary>
    CountriesRelations withUserCountryRelations { get; set; }

    /// <summary>From 0 to 100.</summary>
    float countryReadiness { get; set; }
}

namespace MapRoom.Diplomacy;

/// <summary>A country as a row of the diplomacy window.</summary>
public interface IDiplomacyCountryInfo
{
    int countryId { get; }

    Sprite? countryFlag { get; }

    string countryName { get; }

    /// <summary>What the country is to the user.</summary>
    CountriesRelations relations { get; }

    /// <summary>What is left of its truce with the user; -1 without one.</summary>
    int turns { get; }

    /// <summary>-1 for a country without allies.</summary>
    int allianceIndex { get; }
}

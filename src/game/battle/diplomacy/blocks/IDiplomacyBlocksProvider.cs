namespace MapRoom.Diplomacy;

/// <summary>Keeps a country from repeating an offer of a truce, of peace (neutral) or of an alliance for some turns.</summary>
public interface IDiplomacyBlocksProvider
{
    /// <summary>-1 when the offer is not blocked.</summary>
    int GetCurrentTurnsBlocked(int fromCountryId, int toCountryId, CountriesRelations relations);

    /// <summary>A block that already runs starts again.</summary>
    void StartDiplomacyBlock(int fromCountryId, int toCountryId, CountriesRelations relations);

    /// <summary>A block of peace or of an alliance also covers the allies of the country that refused; one of a truce does not.</summary>
    bool IsOfferBlocked(int fromCountryId, int toCountryId, CountriesRelations relations);
}

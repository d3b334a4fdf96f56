namespace MapRoom.BattleView;

/// <summary>Refreshes a country's provinces: at once in the user's turn, otherwise when the playback gets there.</summary>
public interface IDiplomacyRelationsRenderer
{
    void UpdateSeaRoutesLocksViewsFor(int countryId);

    void UpdateCountryBounds(int countryId);

    /// <summary>All of its provinces, for a country whose troops the user begins or ceases to see.</summary>
    void UpdateWholeCountry(int countryId);
}

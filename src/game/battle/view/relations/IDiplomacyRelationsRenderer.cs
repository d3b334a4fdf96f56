namespace MapRoom.BattleView;

/// <summary>Refreshes a country's provinces: when the playback gets there, or at once if nothing waits to be shown.</summary>
public interface IDiplomacyRelationsRenderer
{
    void UpdateSeaRoutesLocksViewsFor(int countryId);

    void UpdateCountryBounds(int countryId);

    /// <summary>All of its provinces, for a country whose troops the user begins or ceases to see.</summary>
    void UpdateWholeCountry(int countryId);
}

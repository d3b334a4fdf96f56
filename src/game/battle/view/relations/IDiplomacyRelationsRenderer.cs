namespace MapRoom.BattleView;

/// <summary>Refreshes what relations change on the map: when the playback gets there, or at once if nothing waits to be shown.</summary>
public interface IDiplomacyRelationsRenderer
{
    void UpdateSeaRoutesLocksViewsFor(int countryId);

    void UpdateCountryBounds(int countryId);

    /// <summary>Who is at war with whom, for the colours of borders and troops.</summary>
    void UpdateRelations();

    /// <summary>The troops of a province that divisions were lent to, or have left.</summary>
    void UpdateTroopsAt(int provinceId);

    /// <summary>All of its provinces, for a country whose troops the user begins or ceases to see.</summary>
    void UpdateWholeCountry(int countryId);
}

namespace MapRoom.DiplomacyAi;

/// <summary>The measures against a hegemon who runs away from all others. They need a hegemon.</summary>
public interface IGegemonContainmentSystem
{
    int userCountryId { get; }

    string GetCountryName(int countryId);

    /// <summary>The user is never made to leave.</summary>
    void CountryWithMaxRatingLeftGegemonAlliance();

    /// <summary>One attempt for each enemy but the user.</summary>
    void GivePositiveEventsToGegemonEnemies();
}

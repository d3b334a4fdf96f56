namespace MapRoom.World;

public delegate void PlayersRatingsUpdated();

/// <summary>One number for the weight of every country, as of the last calculation.</summary>
public interface IPlayersRatingCounter
{
    event PlayersRatingsUpdated OnRatingsUpdated;

    float GetRatingFor(int countryId);

    /// <summary>The country with the highest rating.</summary>
    int GetFirstRatingCountryId();

    int GetResourcesIncomeFor(int countryId);

    float GetMillitaryPowerFor(int countryId);

    void CalculateRatings();
}

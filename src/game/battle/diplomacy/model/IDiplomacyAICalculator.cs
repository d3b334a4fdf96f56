
namespace MapRoom.Diplomacy;

/// <summary>The arithmetic behind every diplomatic decision of a computer player.</summary>
public interface IDiplomacyAICalculator
{
    /// <summary>-1 when there is no hegemon.</summary>
    int gegemonId { get; }

    /// <summary>-1 when there is none.</summary>
    int subGegemonId { get; }

    /// <summary>From min to max, max excluded.</summary>
    int GetRandomBetween(int min, int max);

    float GetRatingFor(int countryId);

    /// <summary>The country itself included.</summary>
    float GetAllianceRatingSumFor(int countryId);

    float GetAverageSympathy(IAlliance alliance, int countryId);

    /// <summary>While this holds, everybody likes the user less. It is not saved.</summary>
    void DecreaseSympathyForPlayer(bool isLowered);

    /// <summary>One roll: whether the country accepts the user's proposal, or, for the Accept… actions, makes him one.</summary>
    bool CalculateAcceptionFor(int aiCountryId, DiplomacyAction diplomacyAction);

    bool CheckAICountriesStartTruce(int countryId1, int countryId2, int warDuration);

    bool CheckAICountriesStartPeace(int countryId1, int countryId2);

    /// <summary>Only the truces that the user broke are remembered.</summary>
    bool IsCountryBetrayedUser(int traitorId, int victimId);

    /// <summary>Enemies in truce with the country don't count.</summary>
    bool IsCountryHasEnemyAtWar(int countryId);
}

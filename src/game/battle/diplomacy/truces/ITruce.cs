namespace MapRoom.Diplomacy;

/// <summary>A pause in the war of two countries. Their alliances stay at war.</summary>
public interface ITruce
{
    int countryId1 { get; }

    int countryId2 { get; }

    int turnsTillEnd { get; }

    bool IsCountryParticipated(int countryId);

    void DecreaseDuration();
}

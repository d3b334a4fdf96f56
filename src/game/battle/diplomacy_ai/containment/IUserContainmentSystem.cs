namespace MapRoom.DiplomacyAi;

/// <summary>The measures that keep the user's war from being decided too early. Each "Try" has one chance in two.</summary>
public interface IUserContainmentSystem
{
    int userCountryId { get; }

    void DecreaseSympathyForPlayer(bool isDecreased);

    /// <summary>Every enemy has a chance of his own.</summary>
    void TryGivePositiveEventsToEnemies();

    bool TryCountryLeftUserAlliance();

    bool TryNeutralCountryStartWarToUser();

    void GivePositiveEventToUser();
}

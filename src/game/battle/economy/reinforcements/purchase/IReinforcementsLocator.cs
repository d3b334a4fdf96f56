namespace MapRoom.Economy;

/// <summary>Leads the user from a chosen offer to queued units.</summary>
public interface IReinforcementsLocator
{
    event Action OnPlayLandingLocationSound;

    event Action OnPlayLandLocationSound;

    /// <summary>Tells the user when there is no place for the units.</summary>
    void ValidateDestinationsFor(ReinforcementsType reinforcementsType, TroopsUnitType unitType, int unitsTotal, Action<bool> callback);

    /// <summary>Answers true just before it queues the units: that is the moment to pay.</summary>
    void LocateReinforcements(ReinforcementsType reinforcementsType, TroopsUnitType unitsType, int unitsTotal, Action<bool> callback);
}

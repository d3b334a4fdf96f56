namespace MapRoom.Economy;

/// <summary>The offers of the user's country, as the window needs them.</summary>
public interface IReinforcementsInfoProvider
{
    Sprite? ownerCountryFlag { get; }

    /// <summary>Null when there is no offer of this kind.</summary>
    IReinforcementStateInfo[]? GetReinforcementsOf(ReinforcementsType type);

    IReinforcementStateInfo? GetReinforcementsInfoBy(string reinforcementsEntityId);

    IReinforcementsDetailedInfo? GetReinforcementsDetails(string reinforcementsEntityId);

    int GetReinforcementsTurnsTillUnlock(string reinforcementsEntityId);

    /// <summary>Whether an offer is on cooldown; blocks don't count.</summary>
    bool hasLockedReinforcements { get; }

    int resetCooldownPrice { get; }

    bool reinforcementsCooldownJustNotResetAtCurrentTurn { get; }

    void ResetReinforcementsCooldown();

    void LockReinforcementsEntity(string reinforcementsEntityId);
}

namespace MapRoom.Economy;

/// <summary>The offers of all countries with their cooldowns. Whoever buys or resets takes the payment himself.</summary>
public interface IReinforcementsRepository
{
    /// <summary>Null when the scenario gives the country no offers.</summary>
    IReadOnlyList<IReinforcements>? GetReinforcementsFor(int countryId);

    /// <summary>Starts the cooldown of the country's first offer with this id.</summary>
    void LockReinforcement(int countryId, string reinforcementsEntityId);

    int resetCooldownPrice { get; }

    /// <summary>True until the country resets its cooldowns in this turn.</summary>
    bool CountryReinforcementsCooldownJustNotResetAtCurrentTurn(int countryId);

    void ResetReinforcementsCooldown(int countryId);
}

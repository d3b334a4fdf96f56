namespace MapRoom.Economy;

/// <summary>How many free purchases of an offer each country has left.</summary>
public interface IFreeReinforcementBonusAbilityProgress
{
    void SetFreeReinforcementsCounter(int countryId, string reinforcementId, int counter);

    void DecreaseFreeReinforcementCounter(int countryId, string reinforcementId);

    /// <summary>The purchases were granted, whether any are left or not.</summary>
    bool HasFreeReinforcement(int countryId, string reinforcementId);

    /// <summary>Ask only about purchases that were granted.</summary>
    bool IsFreeReinforcementAlreadyUsed(int countryId, string reinforcementId);
}

namespace MapRoom.Economy;

/// <summary>
/// Makes one offer free for a number of purchases. The counter is asked anew each time, because a stored battle replaces it after
/// the ability was created.
/// </summary>
public abstract class FreeReinforcementBonusAbility : BonusAbility<EconomyBonusType>
{
    private readonly string _reinforcementId;
    private readonly IFreeReinforcementBonusAbilityProgress _progress;

    protected FreeReinforcementBonusAbility(IPassiveAbilityParameters ability, IEconomyBonusesRepository bonuses,
        IFreeReinforcementBonusAbilityProgress progress, ReinforcementsPurchases purchases)
        : base(ability, bonuses.Of(ability), BonusMathType.FinalPercent, EconomyBonusType.ReinforcementsHirePrice)
    {
        countryId = ability.countryId;
        _progress = progress;
        _reinforcementId = ability.parameters.GetText("reinforcement_id");
        purchases.OnReinforcementsPaid += CheckPaidFreeReinforcements;
    }

    protected int countryId { get; }

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReinforcementsHirePriceBonusParameters offer && IsFree(offer.reinforcementsId) ? -1 : 0;

    /// <summary>Only the first call of a battle counts.</summary>
    protected void GrantPurchases()
    {
        if (!_progress.HasFreeReinforcement(countryId, _reinforcementId))
            _progress.SetFreeReinforcementsCounter(countryId, _reinforcementId, (int)amount);
    }

    private bool IsFree(string reinforcementId) => reinforcementId == _reinforcementId
        && _progress.HasFreeReinforcement(countryId, reinforcementId)
        && !_progress.IsFreeReinforcementAlreadyUsed(countryId, reinforcementId);

    private void CheckPaidFreeReinforcements(string reinforcementId, int buyerId)
    {
        if (buyerId == countryId && IsFree(reinforcementId))
            _progress.DecreaseFreeReinforcementCounter(countryId, reinforcementId);
    }
}

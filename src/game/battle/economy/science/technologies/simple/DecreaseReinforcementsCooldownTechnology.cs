namespace MapRoom.Economy;

public sealed class DecreaseReinforcementsCooldownTechnology(
    ITechnologyParameters parameters, IEconomyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<EconomyBonusType>(parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter)
{
    private readonly IEconomyBonusesRegistrator _registrator = bonuses.GetRegistatorForCountry(parameters.countryId)!;

    public override BonusMathType mathType => BonusMathType.Exact;

    protected override EconomyBonusType bonusType => EconomyBonusType.ReinforcementsCooldown;

    protected override string parameterDecriptionKey => "science/ID_DECREASE_REINFORCEMENTS_COOLDOWN";

    protected override bool isDecrease => true;

    protected override float currentValue =>
        _registrator.GetReinforcementsCooldownBonus(bonusSource, reinforcementId: "", TroopsUnitType.Infantry);
}

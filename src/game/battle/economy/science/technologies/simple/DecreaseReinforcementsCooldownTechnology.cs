namespace MapRoom.Economy;

public sealed class DecreaseReinforcementsCooldownTechnology(
    ITechnologyParameters parameters, IEconomyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<EconomyBonusType>(
        parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter,
        EconomyBonusType.ReinforcementsCooldown, BonusMathType.Exact, "science/ID_DECREASE_REINFORCEMENTS_COOLDOWN", isDecrease: true)
{
    private readonly IEconomyBonusesRegistrator _registrator = bonuses.GetRegistatorForCountry(parameters.countryId)!;

    protected override float currentValue =>
        _registrator.GetReinforcementsCooldownBonus(bonusSource, reinforcementId: "", TroopsUnitType.Infantry);
}

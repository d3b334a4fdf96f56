namespace MapRoom.Economy;

public sealed class DecreaseReinforcementsCooldownTechnology(
    ITechnologyParameters parameters, IEconomyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<EconomyBonusType>(parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter)
{
    public override BonusMathType mathType => BonusMathType.Exact;

    protected override EconomyBonusType bonusType => EconomyBonusType.ReinforcementsCooldown;

    protected override string parameterDecriptionKey => "science/ID_DECREASE_REINFORCEMENTS_COOLDOWN";

    protected override bool isDecrease => true;
}

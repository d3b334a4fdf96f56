namespace MapRoom.Economy;

public sealed class IncreaseDissolutionDivisionsResTechnology(
    ITechnologyParameters parameters, IEconomyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<EconomyBonusType>(parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter)
{
    public override BonusMathType mathType => BonusMathType.ModPercent;

    protected override EconomyBonusType bonusType => EconomyBonusType.DissolutionResources;

    protected override string parameterDecriptionKey => "science/ID_INCREASE_DISSOLUTION_RESOURCES";
}

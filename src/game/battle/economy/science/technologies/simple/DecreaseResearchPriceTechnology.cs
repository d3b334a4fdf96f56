namespace MapRoom.Economy;

public sealed class DecreaseResearchPriceTechnology(
    ITechnologyParameters parameters, IScienceBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<ScienceBonusType>(parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter)
{
    public override BonusMathType mathType => BonusMathType.BasePercent;

    protected override ScienceBonusType bonusType => ScienceBonusType.TechnologiesPrice;

    protected override string parameterDecriptionKey => "science/ID_DECREASE_PRICE";

    protected override bool isDecrease => true;
}

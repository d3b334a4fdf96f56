namespace MapRoom.Economy;

public sealed class IncreaseDiplomacyPointsIncomeTechnology(
    ITechnologyParameters parameters, IDiplomacyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<DiplomacyBonusType>(parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter)
{
    public override BonusMathType mathType => BonusMathType.Exact;

    protected override DiplomacyBonusType bonusType => DiplomacyBonusType.DiplomacyPointsIncome;

    protected override string parameterDecriptionKey => "science/ID_INCREASE_DIPLOMACY_POINTS_INCOME";
}

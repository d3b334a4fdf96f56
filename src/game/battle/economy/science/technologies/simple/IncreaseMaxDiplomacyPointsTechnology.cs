namespace MapRoom.Economy;

public sealed class IncreaseMaxDiplomacyPointsTechnology(
    ITechnologyParameters parameters, IDiplomacyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<DiplomacyBonusType>(parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter)
{
    public override BonusMathType mathType => BonusMathType.Exact;

    protected override DiplomacyBonusType bonusType => DiplomacyBonusType.MaxDiplomacyPoints;

    protected override string parameterDecriptionKey => "science/ID_INCREASE_MAX_DIPLOMACY_POINTS";
}

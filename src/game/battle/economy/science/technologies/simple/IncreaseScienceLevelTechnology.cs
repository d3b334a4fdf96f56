namespace MapRoom.Economy;

public sealed class IncreaseScienceLevelTechnology(
    ITechnologyParameters parameters, IScienceBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<ScienceBonusType>(parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter)
{
    public override BonusMathType mathType => BonusMathType.Exact;

    protected override ScienceBonusType bonusType => ScienceBonusType.ScienceLevel;

    protected override string parameterDecriptionKey => "science/ID_SCIENCE_LEVEL";
}

namespace MapRoom.Economy;

public sealed class IncreaseScienceLevelTechnology(
    ITechnologyParameters parameters, IScienceBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<ScienceBonusType>(
        parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter,
        ScienceBonusType.ScienceLevel, BonusMathType.Exact, "science/ID_SCIENCE_LEVEL");

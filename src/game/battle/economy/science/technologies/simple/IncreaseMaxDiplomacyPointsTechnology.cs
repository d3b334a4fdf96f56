namespace MapRoom.Economy;

public sealed class IncreaseMaxDiplomacyPointsTechnology(
    ITechnologyParameters parameters, IDiplomacyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<DiplomacyBonusType>(
        parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter,
        DiplomacyBonusType.MaxDiplomacyPoints, BonusMathType.Exact, "science/ID_INCREASE_MAX_DIPLOMACY_POINTS");

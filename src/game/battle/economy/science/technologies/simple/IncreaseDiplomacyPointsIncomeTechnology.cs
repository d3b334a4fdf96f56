namespace MapRoom.Economy;

public sealed class IncreaseDiplomacyPointsIncomeTechnology(
    ITechnologyParameters parameters, IDiplomacyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<DiplomacyBonusType>(
        parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter,
        DiplomacyBonusType.DiplomacyPointsIncome, BonusMathType.Exact, "science/ID_INCREASE_DIPLOMACY_POINTS_INCOME");

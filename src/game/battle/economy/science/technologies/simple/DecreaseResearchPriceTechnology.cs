namespace MapRoom.Economy;

public sealed class DecreaseResearchPriceTechnology(
    ITechnologyParameters parameters, IScienceBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<ScienceBonusType>(
        parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter,
        ScienceBonusType.TechnologiesPrice, BonusMathType.BasePercent, "science/ID_DECREASE_PRICE", isDecrease: true);

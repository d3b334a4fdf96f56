namespace MapRoom.Economy;

public sealed class IncreaseResourcesIncomeTechnology(
    ITechnologyParameters parameters, IEconomyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<EconomyBonusType>(
        parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter,
        EconomyBonusType.ResourcesIncome, BonusMathType.ModPercent, "science/ID_INCREASE_RESOURCES_INCOME");

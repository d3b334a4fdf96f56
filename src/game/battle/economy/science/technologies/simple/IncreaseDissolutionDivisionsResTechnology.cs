namespace MapRoom.Economy;

public sealed class IncreaseDissolutionDivisionsResTechnology(
    ITechnologyParameters parameters, IEconomyBonusesRepository bonuses, IInterpreter interpreter)
    : BonusTechnology<EconomyBonusType>(
        parameters, bonuses.GetRegistatorForCountry(parameters.countryId)!, interpreter,
        EconomyBonusType.DissolutionResources, BonusMathType.ModPercent, "science/ID_INCREASE_DISSOLUTION_RESOURCES");

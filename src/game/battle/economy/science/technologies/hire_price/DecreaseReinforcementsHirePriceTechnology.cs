namespace MapRoom.Economy;

public sealed class DecreaseReinforcementsHirePriceTechnology : ScienceTechnology
{
    private readonly DecreaseHirePriceParameters _parameters;
    private readonly DecreaseHirePriceBonus _bonus;
    private readonly IEconomyBonusesRegistrator _registrator;
    private readonly IInterpreter _interpreter;

    public DecreaseReinforcementsHirePriceTechnology(
        ITechnologyParameters parameters, IEconomyBonusesRepository bonusesRepository, IInterpreter interpreter)
    {
        _parameters = Json.Parse<DecreaseHirePriceParameters>(parameters.parameters, "a technology");
        _bonus = DecreaseHirePriceBonus.From(_parameters);
        _registrator = bonusesRepository.GetRegistatorForCountry(parameters.countryId)!;
        _interpreter = interpreter;
    }

    private float currentDiscount =>
        _registrator.GetReinforcementsHirePriceDiscount(_bonus.bonusSource, "", _bonus.sampleOffer.Kind, _bonus.sampleOffer.Units);

    public override IReadOnlyList<IParameterDetailedInfo> GetParametersInfo()
    {
        var name = _interpreter.Translate($"science/ID_DECREASE_REINFORCEMENTS_PRICE_{_parameters.troopsType.ToUpperInvariant()}");
        var current = TechnologyValues.InRowUnit(currentDiscount, _bonus.mathType);
        var value = new TechnologyValues(_interpreter, isPercent: true).Describe(_parameters.discount, current, isResearched);
        return [new ParameterDetailedInfo(name, value)];
    }

    protected override void OnTechnologyUnlocked() => _registrator.RegisterBonus(EconomyBonusType.ReinforcementsHirePrice, _bonus);
}

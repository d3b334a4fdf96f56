namespace MapRoom.Economy;

public sealed class DecreaseResearchTimeTechnology(
    ITechnologyParameters parameters, IScienceBonusesRepository bonusesRepository, IInterpreter interpreter) : ScienceTechnology
{
    private readonly IScienceBonusesRegistrator _registrator = bonusesRepository.GetRegistatorForCountry(parameters.countryId)!;
    private readonly DecreaseResearchTimeBonus _bonus =
        DecreaseResearchTimeBonus.From(Json.Parse<DecreaseResearchTimeParameters>(parameters.parameters, "a technology"));

    public override IReadOnlyList<IParameterDetailedInfo> GetParametersInfo() =>
        [.. _bonus.GetRows(interpreter).Select(row => new ParameterDetailedInfo(row.Name, DescribeFor(row.Tree)))];

    protected override void OnTechnologyUnlocked() => _registrator.RegisterBonus(ScienceBonusType.TechnologiesResearchTime, _bonus);

    private string DescribeFor(ScienceTreeType tree)
    {
        var current = TechnologyValues.InRowUnit(_registrator.GetTechnologiesResearchTimeBonus(_bonus.bonusSource, tree), _bonus.mathType);
        return new TechnologyValues(interpreter, isPercent: false).Describe(_bonus.decrease, current, isResearched);
    }
}

namespace MapRoom.Economy;

public sealed class DecreaseResearchTimeAll(int decrease) : DecreaseResearchTimeBonus(decrease)
{
    public override string bonusSource => "science_all";

    public override IEnumerable<(string Name, ScienceTreeType Tree)> GetRows(IInterpreter interpreter) =>
        [(interpreter.Translate("science/ID_SCIENCE_RESEARCH_TIME_DECREASE_ALL"), ScienceTreeType.Infantry)];

    protected override bool IsApplicableFor(IScienceBonusParameters research) => true;
}

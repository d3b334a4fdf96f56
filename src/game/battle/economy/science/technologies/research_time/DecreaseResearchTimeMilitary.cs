namespace MapRoom.Economy;

public sealed class DecreaseResearchTimeMilitary(int decrease) : DecreaseResearchTimeBonus(decrease)
{
    public override string bonusSource => "science_military";

    public override IEnumerable<(string Name, ScienceTreeType Tree)> GetRows(IInterpreter interpreter) =>
        [(interpreter.Translate("science/ID_SCIENCE_RESEARCH_TIME_DECREASE_MILITARY"), ScienceTreeType.Infantry)];

    protected override bool IsApplicableFor(IScienceBonusParameters research) => CountryScience.IsMilitaryTree(research.treeType);
}

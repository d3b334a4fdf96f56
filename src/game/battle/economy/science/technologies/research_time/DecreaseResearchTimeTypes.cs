namespace MapRoom.Economy;

public sealed class DecreaseResearchTimeTypes(int decrease, string[] treeNames) : DecreaseResearchTimeBonus(decrease)
{
    private readonly ScienceTreeType[] _trees = Parse(treeNames);

    public override string bonusSource => "science_trees";

    public override IEnumerable<(string Name, ScienceTreeType Tree)> GetRows(IInterpreter interpreter)
    {
        var text = interpreter.Translate("science/ID_SCIENCE_RESEARCH_TIME_DECREASE_TREE");
        return _trees.Select(tree => (text.ReplaceFirst("{0}", interpreter.Translate(CountryScience.GetNameIdOfTree(tree))), tree));
    }

    protected override bool IsApplicableFor(IScienceBonusParameters research) => _trees.Contains(research.treeType);

    private static ScienceTreeType[] Parse(string[] names) => names.Intersect(Enum.GetNames<ScienceTreeType>()).Count() == names.Length
        ? Array.ConvertAll(names, Enum.Parse<ScienceTreeType>)
        : throw new InvalidDataException($"Shorter research names an unknown tree, or one twice: {string.Join(", ", names)}");
}

namespace MapRoom.Economy;

/// <summary>Takes turns off the research in some trees.</summary>
public abstract class DecreaseResearchTimeBonus(int decrease) : IBonus
{
    public int decrease { get; } = decrease;

    public abstract string bonusSource { get; }

    public BonusMathType mathType => BonusMathType.Exact;

    public static DecreaseResearchTimeBonus From(DecreaseResearchTimeParameters parameters) => parameters.trees switch
    {
        [] => throw new InvalidDataException("A technology that shortens research names no tree"),
        ["All", ..] => new DecreaseResearchTimeAll(parameters.amount),
        ["Military", ..] => new DecreaseResearchTimeMilitary(parameters.amount),
        var names => new DecreaseResearchTimeTypes(parameters.amount, names),
    };

    public float GetBonus<P>(P? parameters) where P : class =>
        parameters is IScienceBonusParameters research && IsApplicableFor(research) ? -decrease : 0;

    /// <summary>The name of each row, and a tree for which it holds.</summary>
    public abstract IEnumerable<(string Name, ScienceTreeType Tree)> GetRows(IInterpreter interpreter);

    protected abstract bool IsApplicableFor(IScienceBonusParameters research);
}

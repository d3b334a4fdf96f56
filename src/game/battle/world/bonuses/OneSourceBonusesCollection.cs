namespace MapRoom.World;

/// <summary>The bonuses of one source under one type, which all count by the same math.</summary>
internal abstract class OneSourceBonusesCollection(string source, BonusMathType mathType)
{
    protected List<IBonus> bonuses { get; } = [];

    public string source { get; } = source;

    public BonusMathType mathType { get; } = mathType;

    public bool isEmpty => bonuses.Count == 0;

    public static OneSourceBonusesCollection CreateFor(IBonus bonus) => bonus.mathType is BonusMathType.BasePercent or BonusMathType.Exact
        ? new SummableBonusesCollection(bonus.bonusSource, bonus.mathType)
        : new MultipliedBonusesCollection(bonus.bonusSource, bonus.mathType);

    public void AddBonus(IBonus bonus) => bonuses.Add(bonus);

    public void RemoveBonus(IBonus bonus) => bonuses.Remove(bonus);

    public abstract float GetValue<P>(P? parameters) where P : class;
}

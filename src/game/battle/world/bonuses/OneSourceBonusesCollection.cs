namespace MapRoom.World;

/// <summary>The bonuses of one source under one type, which all count by the same math.</summary>
internal abstract class OneSourceBonusesCollection(string source, BonusMathType mathType)
{
    protected List<IBonus> Bonuses { get; } = [];

    public string source { get; } = source;

    public BonusMathType mathType { get; } = mathType;

    public bool isEmpty => Bonuses.Count == 0;

    public static OneSourceBonusesCollection CreateFor(IBonus bonus) => bonus.mathType is BonusMathType.BasePercent or BonusMathType.Exact
        ? new SummableBonusesCollection(bonus.bonusSource, bonus.mathType)
        : new MultipliedBonusesCollection(bonus.bonusSource, bonus.mathType);

    public void AddBonus(IBonus bonus) => Bonuses.Add(bonus);

    public void RemoveBonus(IBonus bonus) => Bonuses.Remove(bonus);

    public abstract float GetValue<P>(P? parameters) where P : class;
}

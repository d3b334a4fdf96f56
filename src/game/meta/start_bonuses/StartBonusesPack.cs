namespace MapRoom.Meta;

/// <summary>The bonuses that one level of the user opens: one page.</summary>
public sealed class StartBonusesPack(int level) : BaseObject
{
    private readonly List<IStartBonus> _allBonuses = [];

    public int level { get; } = level;

    public IReadOnlyList<IStartBonus> bonuses => _allBonuses;

    internal void Add(IStartBonus bonus) => _allBonuses.Add(bonus);
}

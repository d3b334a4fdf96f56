namespace MapRoom.World;

/// <summary>
/// Computes a value from its base and the registered bonuses. Sources are kept in registration order, so that float sums are
/// deterministic.
/// </summary>
public abstract class BonusesProvider<T> : BaseObject, IBonusesRegistator<T> where T : struct, Enum
{
    private readonly Dictionary<T, List<OneSourceBonusesCollection>> _simpleBonuses = [];

    public float GetBonusValue(T type, string source) => GetBonusValue<IEmptyBonusParameters>(type, source, parameters: null);

    public void RegisterBonus(T type, IBonus bonus)
    {
        if (!_simpleBonuses.TryGetValue(type, out var sources))
            _simpleBonuses[type] = sources = [];
        var source = Find(sources, bonus.bonusSource);
        if (source == null)
            sources.Add(source = OneSourceBonusesCollection.CreateFor(bonus));
        source.AddBonus(bonus);
    }

    public void UnregisterBonus(T type, IBonus bonus)
    {
        if (!_simpleBonuses.TryGetValue(type, out var sources) || Find(sources, bonus.bonusSource) is not { } source)
            return;
        source.RemoveBonus(bonus);
        if (source.isEmpty)
            sources.Remove(source);
    }

    protected float GetBonusValue<P>(T type, string source, P? parameters) where P : class =>
        _simpleBonuses.TryGetValue(type, out var sources) ? Find(sources, source)?.GetValue(parameters) ?? 0 : 0;

    protected float GetFinalValue(T type, float baseValue) => GetFinalValue<IEmptyBonusParameters>(type, baseValue, parameters: null);

    protected float GetFinalValue<P>(T type, float baseValue, P? parameters) where P : class
    {
        if (!_simpleBonuses.TryGetValue(type, out var sources) || sources.Count == 0)
            return baseValue;
        var factors = (Base: 0f, Mod: 1f, Final: 1f, Exact: 0f);
        foreach (var source in sources)
            Count(source.mathType, source.GetValue(parameters), ref factors);
        var changed = MathF.Max(factors.Mod, 0) * (MathF.Max(factors.Base, -1) + 1) * baseValue;
        // Exact amounts bring a value down, or a loss up, to 0 and never past it.
        var exact = baseValue > 0 ? MathF.Max(factors.Exact, -changed) : MathF.Min(factors.Exact, -changed);
        return MathF.Max(factors.Final, 0) * (changed + exact);
    }

    private static void Count(BonusMathType mathType, float value, ref (float Base, float Mod, float Final, float Exact) factors)
    {
        switch (mathType)
        {
            case BonusMathType.BasePercent:
                factors.Base += value;
                break;
            case BonusMathType.ModPercent:
                factors.Mod *= value;
                break;
            case BonusMathType.FinalPercent:
                factors.Final *= value;
                break;
            case BonusMathType.Exact:
                factors.Exact += value;
                break;
        }
    }

    private static OneSourceBonusesCollection? Find(List<OneSourceBonusesCollection> sources, string name)
    {
        foreach (var source in sources)
            if (source.source == name)
                return source;
        return null;
    }
}

namespace MapRoom.Events;

/// <summary>The bonuses that one effect has registered, so that it takes back exactly these.</summary>
internal sealed class ActiveBonuses<T>(T type) where T : struct, Enum
{
    private readonly List<(IBonusesRegistator<T> Registrator, IBonus Bonus)> _registered = [];

    /// <summary>The guerrillas have no registrator, and get no bonus.</summary>
    public void Register(IBonusesRegistator<T>? registrator, IBonus bonus)
    {
        if (registrator == null)
            return;
        registrator.RegisterBonus(type, bonus);
        _registered.Add((registrator, bonus));
    }

    public void UnregisterAll()
    {
        foreach (var (registrator, bonus) in _registered)
            registrator.UnregisterBonus(type, bonus);
        _registered.Clear();
    }
}

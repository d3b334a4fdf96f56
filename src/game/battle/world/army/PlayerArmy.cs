namespace MapRoom.World;

public sealed class PlayerArmy(TroopsSetType set) : BaseObject, IPlayerArmy
{
    /// <summary>The most units of one branch of one player in a province, and the most units of one command.</summary>
    public const int MAX_UNITS_IN_DIVISION = 12;

    private readonly List<int> _troopsProvinces = [];
    private PlayerArmyTroops?[] _troops = [];

    public TroopsSetType set { get; } = set;

    public IReadOnlyList<int> troopsProvinces => _troopsProvinces;

    public IPlayerArmyTroops? GetTroopsAt(int provinceId) => Find(provinceId);

    public void RemoveTroopsFrom(int provinceId)
    {
        if (_troopsProvinces.Remove(provinceId))
            _troops[provinceId] = null;
    }

    public void RemoveTroopsFrom(int provinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) => Find(provinceId)?.RemoveUnitsRange(units);

    public void ClearTroops()
    {
        _troopsProvinces.Clear();
        Array.Clear(_troops);
    }

    public void MoveUnits(int fromProvince, int toProvince, IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        RemoveTroopsFrom(fromProvince, units);
        MoveUnitsTo(toProvince, units);
    }

    public void MoveUnitsTo(int toProvince, IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        (Find(toProvince) ?? Create(toProvince)).AddUnitsRange(units);

    public void WaitForTurnEnd()
    {
        foreach (var provinceId in _troopsProvinces)
            _troops[provinceId]!.WaitForTurnEnd();
    }

    public void PrepareForNewTurn()
    {
        foreach (var provinceId in _troopsProvinces)
            _troops[provinceId]!.PrepareForNewTurn();
    }

    public float GetTroopsPower()
    {
        var power = 0f;
        foreach (var provinceId in _troopsProvinces)
            power += _troops[provinceId]!.GetPower();
        return power;
    }

    private PlayerArmyTroops? Find(int provinceId) => (uint)provinceId < (uint)_troops.Length ? _troops[provinceId] : null;

    private PlayerArmyTroops Create(int provinceId)
    {
        if (provinceId >= _troops.Length)
            Array.Resize(ref _troops, Math.Max(provinceId + 1, 2 * _troops.Length));
        _troopsProvinces.Add(provinceId);
        return _troops[provinceId] = new PlayerArmyTroops();
    }
}

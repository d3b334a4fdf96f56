namespace MapRoom.World;

internal sealed class PlayerArmyTroops : BaseObject, IPlayerArmyTroops
{
    private readonly List<IPlayerArmyTroopsUnit>[] _units = [[], [], []];
    private readonly TroopsUnitState[] _unitsStates = new TroopsUnitState[3];
    private readonly PlayerArmyTroopsUnitStateChangedDelegate _unitStateChanged;
    private readonly PlayerArmyTroopsUnitDeadDelegate _removeUnit;

    public PlayerArmyTroops()
    {
        _unitStateChanged = UnitStateChanged;
        _removeUnit = RemoveUnit;
    }

    public TroopsBranch mainBranch => (TroopsBranch)Math.Max(Array.FindIndex(_units, static units => units.Count > 0), 0);

    public bool empty => _units[0].Count + _units[1].Count + _units[2].Count == 0;

    public TroopsUnitState GetUnitsState(TroopsBranch branch) => _unitsStates[(int)branch];

    public int GetUnitsTotal(TroopsBranch branch) => _units[(int)branch].Count;

    public IPlayerArmyTroopsUnit GetUnitAt(int unitIndex, TroopsBranch branch) => _units[(int)branch][unitIndex];

    public IPlayerArmyTroopsUnit? GetUnitBy(int unitId)
    {
        foreach (var units in _units)
            foreach (var unit in units)
                if (unit.id == unitId)
                    return unit;
        return null;
    }

    public bool HasIdleUnitsIn(TroopsBranch branch)
    {
        foreach (var unit in _units[(int)branch])
            if (unit.state == TroopsUnitState.Idle)
                return true;
        return false;
    }

    public List<IPlayerArmyTroopsUnit> GetIdleUnits(TroopsBranch branch) =>
        _units[(int)branch].FindAll(static unit => unit.state == TroopsUnitState.Idle);

    public bool HasUnit(IPlayerArmyTroopsUnit unit) => _units[(int)unit.troopsBranch].Contains(unit);

    public void AddUnitsRange(IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        for (var i = 0; i < units.Count; i++)
            AddUnit(units[i]);
        UpdateState(TroopsBranch.Land);
        UpdateState(TroopsBranch.Air);
        UpdateState(TroopsBranch.Navy);
    }

    public void RemoveUnitsRange(IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        for (var i = 0; i < units.Count; i++)
            RemoveUnit(units[i]);
    }

    public void RemoveUnit(IPlayerArmyTroopsUnit unit)
    {
        unit.OnStateChanged -= _unitStateChanged;
        unit.OnDead -= _removeUnit;
        var units = _units[(int)unit.troopsBranch];
        units.Remove(unit);
        if (units.Count == 0)
            _unitsStates[(int)unit.troopsBranch] = TroopsUnitState.Idle;
        else
            UpdateState(unit.troopsBranch);
    }

    public void WaitForTurnEnd()
    {
        foreach (var units in _units)
            foreach (var unit in units)
                unit.WaitForTurnEnd();
    }

    public void PrepareForNewTurn()
    {
        foreach (var units in _units)
            foreach (var unit in units)
                unit.PrepareForNewTurn();
    }

    public float GetPower()
    {
        var power = 0f;
        foreach (var units in _units)
            foreach (var unit in units)
                power += unit.strength;
        return power;
    }

    /// <summary>Behind the units of its type, so that the order never depends on chance.</summary>
    private void AddUnit(IPlayerArmyTroopsUnit unit)
    {
        var units = _units[(int)unit.troopsBranch];
        var index = units.Count;
        while (index > 0 && units[index - 1].type > unit.type)
            index--;
        units.Insert(index, unit);
        unit.OnStateChanged += _unitStateChanged;
        unit.OnDead += _removeUnit;
    }

    private void UnitStateChanged(IPlayerArmyTroopsUnit unit) => UpdateState(unit.troopsBranch);

    /// <summary>Waiting beats idle, idle beats used, used beats locked.</summary>
    private void UpdateState(TroopsBranch branch)
    {
        var state = TroopsUnitState.Locked;
        foreach (var unit in _units[(int)branch])
            if (Weight(unit.state) > Weight(state))
                state = unit.state;
        _unitsStates[(int)branch] = state;
    }

    private static int Weight(TroopsUnitState state) => state switch
    {
        TroopsUnitState.WaitingForMove => 3,
        TroopsUnitState.Idle => 2,
        TroopsUnitState.UsedInTurn => 1,
        _ => 0,
    };
}

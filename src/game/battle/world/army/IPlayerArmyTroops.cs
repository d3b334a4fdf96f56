namespace MapRoom.World;

/// <summary>One player's units in one province.</summary>
public interface IPlayerArmyTroops
{
    /// <summary>The first branch with units: land, air, navy.</summary>
    TroopsBranch mainBranch { get; }

    bool empty { get; }

    /// <summary>One state for a whole branch, for the map.</summary>
    TroopsUnitState GetUnitsState(TroopsBranch branch);

    int GetUnitsTotal(TroopsBranch branch);

    /// <summary>Units are sorted by type.</summary>
    IPlayerArmyTroopsUnit GetUnitAt(int unitIndex, TroopsBranch branch);

    IPlayerArmyTroopsUnit? GetUnitBy(int unitId);

    bool HasIdleUnitsIn(TroopsBranch branch);

    /// <summary>A new list.</summary>
    List<IPlayerArmyTroopsUnit> GetIdleUnits(TroopsBranch branch);

    void RemoveUnit(IPlayerArmyTroopsUnit unit);

    bool HasUnit(IPlayerArmyTroopsUnit unit);
}

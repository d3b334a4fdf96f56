namespace MapRoom.World;

/// <summary>A player's units by province.</summary>
public interface IPlayerArmy
{
    TroopsSetType set { get; }

    /// <summary>Where units stand or once stood. Do not add or remove entries while walking it.</summary>
    IReadOnlyList<int> troopsProvinces { get; }

    IPlayerArmyTroops? GetTroopsAt(int provinceId);

    void RemoveTroopsFrom(int provinceId);

    void RemoveTroopsFrom(int provinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units);

    void ClearTroops();

    void MoveUnits(int fromProvince, int toProvince, IReadOnlyList<IPlayerArmyTroopsUnit> units);

    void MoveUnitsTo(int toProvince, IReadOnlyList<IPlayerArmyTroopsUnit> units);

    void WaitForTurnEnd();

    void PrepareForNewTurn();

    float GetTroopsPower();
}

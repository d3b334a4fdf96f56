namespace MapRoom.World;

/// <summary>What the map shows of a province's troops.</summary>
public interface IProvinceTroopsInfo
{
    TroopsSetType troopsType { get; }
    TroopsUnitState troopsState { get; }
    TroopsUnitType unitType { get; }
    int level { get; }
    Sprite? flag { get; }
    int os { get; }
    float osFraction { get; }
    int unitsAbsoluteAmount { get; }
    bool showTroopsStrength { get; }
    bool unitsLocked { get; }
    bool provinceHasAirTroops { get; }
}

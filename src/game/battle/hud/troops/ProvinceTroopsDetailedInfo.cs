namespace MapRoom.Hud;

internal sealed class ProvinceTroopsDetailedInfo : BaseObject, IProvinceTroopsDetailedInfo
{
    private readonly List<IProvinceTroopsUnitDetailedInfo> _availableUnits = [];
    private readonly List<IProvinceTroopsUnitDetailedInfo> _unavailableUnits = [];

    public IReadOnlyList<IProvinceTroopsUnitDetailedInfo> unlockedUnits => _availableUnits;

    public IReadOnlyList<IProvinceTroopsUnitDetailedInfo> lockedUnits => _unavailableUnits;

    public void AddUnit(IProvinceTroopsUnitDetailedInfo unit, TroopsUnitState unitState) =>
        (unitState == TroopsUnitState.Locked ? _unavailableUnits : _availableUnits).Add(unit);
}

namespace MapRoom.Hud;

internal sealed class ProvinceTroopsDetailedInfo(bool othersWait) : BaseObject, IProvinceTroopsDetailedInfo
{
    private readonly List<IProvinceTroopsUnitDetailedInfo> _availableUnits = [];
    private readonly List<IProvinceTroopsUnitDetailedInfo> _unavailableUnits = [];

    public IReadOnlyList<IProvinceTroopsUnitDetailedInfo> unlockedUnits => _availableUnits;

    public IReadOnlyList<IProvinceTroopsUnitDetailedInfo> lockedUnits => _unavailableUnits;

    public bool othersWait { get; } = othersWait;

    public void AddUnit(IProvinceTroopsUnitDetailedInfo unit, TroopsUnitState unitState) =>
        (unitState == TroopsUnitState.Locked ? _unavailableUnits : _availableUnits).Add(unit);
}

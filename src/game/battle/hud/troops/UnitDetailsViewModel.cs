namespace MapRoom.Hud;

public sealed class UnitDetailsViewModel(ITroopsUnitsFactory troopsUnitsFactory, IInterpreter interpreter, ITroopsUnitsSeller unitsSeller)
    : BaseObject, IUnitDetailsViewModel
{
    private UnitDetails? _selectedUnit;

    public event TroopsUnitReleasedDelegate? OnUnitReleased;

    public IUnitDetails? unitDetails => _selectedUnit;

    public void SetUnit(IPlayerArmyTroopsUnit unit) => _selectedUnit = new UnitDetails(
        unit.id,
        unit.type,
        troopsUnitsFactory.AddLevelTo(interpreter.Translate(unit.nameLocalizationId), unit.level),
        interpreter.Translate(unit.descriptionLocalizationId),
        unit.os,
        unit.osFraction,
        GetParameters(unit));

    public void ReleaseUnit()
    {
        if (_selectedUnit != null)
            unitsSeller.SellUnit(_selectedUnit.unitId, () => OnUnitReleased?.Invoke());
    }

    public void ClearUnit() => _selectedUnit = null;

    /// <summary>Omits the parameters that do not apply to the unit's type.</summary>
    private (string, int)[] GetParameters(IPlayerArmyTroopsUnit unit) =>
    [
        .. unit.allParameters
            .Where(parameter => unit.GetParameterMaxValue(parameter) >= 1)
            .Select(parameter => (troopsUnitsFactory.GetNameOfParameter(parameter, unit.type),
                unit.GetParameterValue(parameter, combatInfo: null))),
    ];
}

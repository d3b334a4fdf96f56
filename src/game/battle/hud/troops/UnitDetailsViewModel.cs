namespace MapRoom.Hud;

public sealed class UnitDetailsViewModel(ITroopsUnitsFactory troopsUnitsFactory, IInterpreter interpreter) : BaseObject, IUnitDetailsViewModel
{
    public IUnitDetails? unitDetails { get; private set; }

    public void SetUnit(IPlayerArmyTroopsUnit unit) => unitDetails = new UnitDetails(
        unit.type,
        GetTitle(unit),
        interpreter.Translate(unit.descriptionLocalizationId),
        unit.os,
        unit.osFraction,
        GetParameters(unit));

    public void ClearUnit() => unitDetails = null;

    private string GetTitle(IPlayerArmyTroopsUnit unit)
    {
        var name = interpreter.Translate(unit.nameLocalizationId);
        return unit.level > 0 ? $"{name} {string.Format(CultureInfo.InvariantCulture, troopsUnitsFactory.GetLocalizedLevel(), unit.level)}" : name;
    }

    /// <summary>Without those that the unit's type can never have.</summary>
    private (string, int)[] GetParameters(IPlayerArmyTroopsUnit unit) =>
    [
        .. unit.allParameters
            .Where(parameter => unit.GetParameterMaxValue(parameter) >= 1)
            .Select(parameter => (troopsUnitsFactory.GetNameOfParameter(parameter, unit.type), unit.GetParameterValue(parameter, null))),
    ];
}

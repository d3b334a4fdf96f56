namespace MapRoom.Hud;

public sealed class UnitsReleaseOrder(ISelectedProvince selectedProvince, IReleaseUnitsIncomeProvider incomeProvider)
    : BaseObject, IUnitsReleaseOrder
{
    public void Perform(IPlayer unitOwner, IPlayerArmyTroopsUnit unit, int unitProvinceId, TroopsUnitReleasedDelegate? releasedCallback)
    {
        if (unitOwner.army.GetTroopsAt(unitProvinceId) is not { } troops || !troops.HasUnit(unit))
            return;
        troops.RemoveUnit(unit);
        unitOwner.availableResources += incomeProvider.GetIncomeFor(unit.type);
        releasedCallback?.Invoke();
        if (troops.GetUnitsTotal(unit.troopsBranch) == 0)
            selectedProvince.Clear();
        else
            selectedProvince.SwitchTo(unitProvinceId, unit.troopsBranch);
    }
}

using MapRoom.BattleView;

namespace MapRoom.Hud;

public sealed class UnitsReleaseOrder(
    ISelectedProvince selectedProvince, IReleaseUnitsIncomeProvider incomeProvider, IBattle battle,
    IReadOnlyList<IMapProvinceElementsRenderer> mapElements) : BaseObject, IUnitsReleaseOrder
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
        if (troops.empty && battle.IsWaterProvince(unitProvinceId))
            GiveUpSea(unitProvinceId); // after the selection, which takes the fleet off the map only for an owner
    }

    /// <summary>A sea belongs to whoever has ships there, and its owner closes its routes to his enemies.</summary>
    private void GiveUpSea(int provinceId)
    {
        battle.SetWaterProvinceNeutral(provinceId);
        foreach (var elements in mapElements)
            elements.SyncProvinceElementsWithBattle(provinceId, battle);
    }
}

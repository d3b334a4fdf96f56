namespace MapRoom.Hud;

public sealed class UserTroopsUnitsSeller(IPlayer userPlayer, IUnitsReleaseValidator validator, IUnitsReleaseOrder order)
    : BaseObject, ITroopsUnitsSeller
{
    public void SellUnit(int unitId, TroopsUnitReleasedDelegate? soldCallback)
    {
        if (FindUnit(unitId) is not var (unit, provinceId))
            return;
        validator.Validate(userPlayer, unit, provinceId, passed =>
        {
            if (passed)
                order.Perform(userPlayer, unit, provinceId, soldCallback);
        });
    }

    private (IPlayerArmyTroopsUnit unit, int provinceId)? FindUnit(int unitId)
    {
        foreach (var provinceId in userPlayer.army.troopsProvinces)
            if (userPlayer.army.GetTroopsAt(provinceId)?.GetUnitBy(unitId) is { } unit)
                return (unit, provinceId);
        return null;
    }
}

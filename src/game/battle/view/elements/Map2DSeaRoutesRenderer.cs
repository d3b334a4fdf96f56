namespace MapRoom.BattleView;

/// <summary>A sea route is open to the user unless a province that locks it belongs to an enemy.</summary>
public sealed class Map2DSeaRoutesRenderer(IPortsRenderer portsRenderer, ILockedSeaRoutesProvider locksProvider)
    : BaseObject, IMapProvinceElementsRenderer
{
    public void SyncProvinceElementsWithBattle(int provinceId, IBattle battle) =>
        CreateProvinceElementsUpdateOperation(provinceId, battle).Perform();

    public IMapProvinceElementsUpdateOperation CreateProvinceElementsUpdateOperation(int provinceId, IBattle battle)
    {
        var canUserMove = !battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(provinceId), battle.userPlayer.country.id);
        return new SeaRoutesColorUpdateOperation(locksProvider.GetRoutesLockedBy(provinceId), canUserMove, portsRenderer);
    }

    private sealed class SeaRoutesColorUpdateOperation(SeaRoutesLock routesLock, bool canUserMove, IPortsRenderer portsRenderer)
        : IMapProvinceElementsUpdateOperation
    {
        public void Perform()
        {
            foreach (var route in routesLock.routes ?? [])
                portsRenderer.ShowUserAccessRightsToSeaRoute(route.portA, route.portB, canUserMove);
        }
    }
}

/*
 * Finds the routes that a province locks and asks, for each, whether the user's country may pass.
 * The answers are taken when the operation is created and reach the ports renderer on Perform.
 */
namespace MapRoom.BattleView;

/// <summary>A sea route can have several locks, so each of its provinces shows what all of them allow the user.</summary>
public sealed class Map2DSeaRoutesRenderer(IPortsRenderer portsRenderer, ILockedSeaRoutesProvider locksProvider, IPortsProvider ports)
    : BaseObject, IMapProvinceElementsRenderer
{
    public IMapProvinceElementsUpdateOperation CreateProvinceElementsUpdateOperation(int provinceId, IBattle battle)
    {
        var userId = battle.userPlayer.country.id;
        // A province that locks no route may give null here; the operation is then empty and
        // Perform does nothing.
        var routes = locksProvider.GetRoutesLockedBy(provinceId).routes ?? [];
        return new SeaRoutesColorUpdateOperation(
            [.. routes.Select(route => (route, ports.RouteUnlockedForCountry(userId, route.portA, route.portB)))], portsRenderer);
    }

    private sealed class SeaRoutesColorUpdateOperation((PortsRoute Route, bool CanUserMove)[] routes, IPortsRenderer portsRenderer)
        : IMapProvinceElementsUpdateOperation
    {
        public void Perform()
        {
            foreach (var (route, canUserMove) in routes)
                portsRenderer.ShowUserAccessRightsToSeaRoute(route.portA, route.portB, canUserMove);
        }
    }
}

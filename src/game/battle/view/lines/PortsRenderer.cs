/*
 * Builds the list of sea routes from the scenario's ports and keeps for each whether the user may
 * use it. FillSeaRoutes comes first, and ShowUserAccessRightsToSeaRoute then updates a route and
 * reports the rectangle to redraw. Routes start open until they are told otherwise.
 */
using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The sea routes between ports, open or closed to the user.</summary>
public sealed class PortsRenderer(IMapGeneralConfig mapConfig) : BaseObject, IMapViewChanger, IPortsRenderer
{
    private readonly List<SeaRouteLine> _routes = [];
    private readonly EntitiesPool<ChangedMapRect> _updatedRect = new(1);

    public event MapViewChangedDelegate? OnMapViewChanged;

    public IReadOnlyList<SeaRouteLine> routes => _routes;

    public void FillSeaRoutes(IProvincesPropertiesConfig provincesConfig, PortsConfig portsConfig)
    {
        foreach (var port in portsConfig.portIds)
            foreach (var partner in portsConfig.GetNeighbourPortsFor(port))
                if (Find(port, partner) == null)
                    _routes.Add(Connect(Math.Min(port, partner), Math.Max(port, partner), provincesConfig));
    }

    public void ClearSeaRoutes() => _routes.Clear();

    public void ShowUserAccessRightsToSeaRoute(int portA, int portB, bool canUseMoveAcrossRoute)
    {
        if (Find(portA, portB) is not { } route)
            return;
        // Set before the event, so that listeners draw the new state.
        route.isOpenToUser = canUseMoveAcrossRoute;
        _updatedRect.Clear();
        // A route belongs to no single province, so -1 sends the rectangle to every piece of the
        // map. Min and Max order the corners whichever way the route runs.
        _updatedRect.AddEntity(new ChangedMapRect(provinceId: -1,
            mapConfig.ToPixels(Vector2.Min(route.from, route.to), Vector2.Max(route.from, route.to))));
        OnMapViewChanged?.Invoke(_updatedRect);
    }

    private SeaRouteLine? Find(int onePort, int otherPort) => _routes.Find(route => route.Connects(onePort, otherPort));

    private static SeaRouteLine Connect(int portA, int portB, IProvincesPropertiesConfig provincesConfig) =>
        new(portA, portB, PlaceOf(portA, provincesConfig), PlaceOf(portB, provincesConfig));

    /// <summary>
    /// Takes X and Z of the port icon's 3D position as the two ground coordinates. A port whose
    /// province or layout is missing stops the fill with an exception.
    /// </summary>
    private static Vector2 PlaceOf(int port, IProvincesPropertiesConfig provincesConfig)
    {
        var layout = provincesConfig.GetProvinceDataBy(port)?.provinceObjectsLayout
            ?? throw new InvalidDataException($"A sea route of the scenario ends in province {port}, which the map does not have");
        return new Vector2(layout.portIconsLocation.object3dModePosition.X, layout.portIconsLocation.object3dModePosition.Z);
    }
}

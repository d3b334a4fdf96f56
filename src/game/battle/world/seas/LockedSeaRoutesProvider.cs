namespace MapRoom.World;

public sealed class LockedSeaRoutesProvider : ILockedSeaRoutesProvider
{
    private readonly Dictionary<int, ISeaRoutesPass> _passes = [];
    private SeaRoutesLock[] _locks = [];

    public void SetSeaRoutesPass(int lockProvinceId, ISeaRoutesPass pass)
    {
        if (IsProvinceLockSeaRoutes(lockProvinceId))
            _passes[lockProvinceId] = pass;
    }

    public SeaRoutesLock GetRoutesLockedBy(int provinceId)
    {
        foreach (var seaLock in _locks)
            if (seaLock.lockProvinceId == provinceId)
                return seaLock;
        return default;
    }

    public bool IsProvinceLockSeaRoutes(int provinceId) => GetRoutesLockedBy(provinceId).lockedRoutesTotal > 0;

    public void SetSeaRoutesSettings(IReadOnlyList<SeaRouteSettings>? settings)
    {
        var routesByLock = new OrderedDictionary<int, List<PortsRoute>>();
        foreach (var route in settings ?? [])
            foreach (var lockProvinceId in route.lockProvinces)
            {
                if (!routesByLock.TryGetValue(lockProvinceId, out var routes))
                    routesByLock[lockProvinceId] = routes = [];
                routes.Add(new PortsRoute(route.portA, route.portB));
            }
        _locks = [.. routesByLock.Select(entry => new SeaRoutesLock(entry.Value, entry.Key))];
    }

    /// <summary>A route is closed as soon as one of its locks is held by an enemy of the country.</summary>
    public bool RouteUnlockedForCountry(int countryId, int portA, int portB)
    {
        foreach (var seaLock in _locks)
            if (Locks(seaLock, portA, portB) && IsClosedFor(countryId, seaLock.lockProvinceId))
                return false;
        return true;
    }

    private bool IsClosedFor(int countryId, int lockProvinceId) =>
        _passes.TryGetValue(lockProvinceId, out var pass) && !pass.AvailableFor(countryId);

    private static bool Locks(SeaRoutesLock seaLock, int portA, int portB)
    {
        for (var i = 0; i < seaLock.lockedRoutesTotal; i++)
        {
            var route = seaLock.GetLockedRouteAt(i);
            if (route == new PortsRoute(portA, portB) || route == new PortsRoute(portB, portA))
                return true;
        }
        return false;
    }
}

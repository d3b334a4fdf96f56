namespace MapRoom.World;

/// <summary>The sea routes that one sea province can close.</summary>
public readonly record struct SeaRoutesLock(IReadOnlyList<PortsRoute>? routes, int lockProvinceId)
{
    public int lockedRoutesTotal => routes?.Count ?? 0;

    public PortsRoute GetLockedRouteAt(int routeIndex) => routes![routeIndex];
}

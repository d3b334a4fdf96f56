namespace MapRoom.World;

/// <summary>Which ports the scenario's sea routes join.</summary>
public sealed class PortsConfig
{
    private readonly Dictionary<int, List<int>> _ports = [];

    /// <summary>The ports that some route touches.</summary>
    public IReadOnlyCollection<int> portIds => _ports.Keys;

    public IReadOnlyCollection<int> GetNeighbourPortsFor(int provinceId) =>
        _ports.TryGetValue(provinceId, out var partners) ? partners : [];

    public void SetSeaRoutesSettings(IReadOnlyList<SeaRouteSettings>? settings)
    {
        _ports.Clear();
        foreach (var route in settings ?? [])
        {
            Join(route.portA, route.portB);
            Join(route.portB, route.portA);
        }
    }

    private void Join(int port, int partner)
    {
        if (!_ports.TryGetValue(port, out var partners))
            _ports[port] = partners = [];
        partners.Add(partner);
    }
}

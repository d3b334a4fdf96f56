namespace MapRoom.World;

public sealed class PortsProvider(PortsConfig portsConfig, LockedSeaRoutesProvider lockedSeaRoutesProvider) : IPortsProvider
{
    public IReadOnlyCollection<int> GetNeighbourPortsFor(int provinceId) => portsConfig.GetNeighbourPortsFor(provinceId);

    public bool RouteUnlockedForCountry(int countryId, int portA, int portB) =>
        lockedSeaRoutesProvider.RouteUnlockedForCountry(countryId, portA, portB);
}

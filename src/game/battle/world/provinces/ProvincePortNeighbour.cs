namespace MapRoom.World;

/// <summary>The port at the other end of a sea route, for land troops while no enemy closes it.</summary>
internal sealed class ProvincePortNeighbour(int provinceId, IPortsProvider portsProvider) : BaseObject, IProvinceNeighbour
{
    public int provinceId { get; } = provinceId;

    public bool CanMoveTroopsFrom(int troopsSourceId, int troopsOwnerCountryId, TroopsBranch branch) =>
        branch == TroopsBranch.Land && portsProvider.RouteUnlockedForCountry(troopsOwnerCountryId, provinceId, troopsSourceId);
}

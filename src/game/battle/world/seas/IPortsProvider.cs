namespace MapRoom.World;

/// <summary>Which ports are joined by sea routes, and for whom they are open.</summary>
public interface IPortsProvider
{
    IReadOnlyCollection<int> GetNeighbourPortsFor(int provinceId);

    bool RouteUnlockedForCountry(int countryId, int portA, int portB);
}

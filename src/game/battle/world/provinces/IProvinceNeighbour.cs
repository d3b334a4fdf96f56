namespace MapRoom.World;

/// <summary>The way from a province to a neighbour.</summary>
public interface IProvinceNeighbour
{
    int provinceId { get; }

    bool CanMoveTroopsFrom(int troopsSourceId, int troopsOwnerCountryId, TroopsBranch branch);
}

namespace MapRoom.World;

/// <summary>An adjacent province: ships go where water is, everybody else where land is.</summary>
internal sealed class ProvinceNearestNeighbour(int provinceId, bool provinceWater) : BaseObject, IProvinceNeighbour
{
    public int provinceId { get; } = provinceId;

    public bool CanMoveTroopsFrom(int troopsSourceId, int troopsOwnerCountryId, TroopsBranch branch) =>
        provinceWater == (branch == TroopsBranch.Navy);
}

/*
 * Describes a province, its owner and the standing of its neighbours' owners, then hands that to
 * IMapFront when the operation is performed. The description is built at creation, so later
 * changes in the battle do not alter a waiting operation.
 */
namespace MapRoom.BattleView;

/// <summary>A front runs along every border whose owners may attack each other.</summary>
public sealed class Map2DFrontsElementsRenderer(IMapFront mapFront) : BaseObject, IMapProvinceElementsRenderer
{
    public IMapProvinceElementsUpdateOperation CreateProvinceElementsUpdateOperation(int provinceId, IBattle battle) =>
        new FrontsUpdateOperation(Describe(provinceId, battle), mapFront);

    private static MapProvince Describe(int provinceId, IBattle battle)
    {
        var ownerId = battle.GetProvinceOwnerId(provinceId);
        var neighbours = new Dictionary<int, ProvinceOwnerStatus>();
        // Add throws if the battle lists a neighbour twice.
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            neighbours.Add(neighbour.provinceId, GetStatus(battle.GetProvinceOwnerId(neighbour.provinceId), ownerId, battle));
        return new MapProvince(provinceId, ownerId, battle.IsUserCountry(ownerId), neighbours);
    }

    /// <summary>
    /// The neighbour's owner is judged from the province's side. The right to attack is asked
    /// first, so BelongsToUser means a user's country that may be attacked. Without that right, the
    /// same owner gives BelongsToSameCountry, and any other country counts as BelongsToAlly, even
    /// if it is the user's.
    /// </summary>
    private static ProvinceOwnerStatus GetStatus(int neighbourOwnerId, int ownerId, IBattle battle)
    {
        if (battle.CanCountriesAttackEachOther(neighbourOwnerId, ownerId))
            return battle.IsUserCountry(neighbourOwnerId) ? ProvinceOwnerStatus.BelongsToUser : ProvinceOwnerStatus.BelongsToEnemy;
        return neighbourOwnerId == ownerId ? ProvinceOwnerStatus.BelongsToSameCountry : ProvinceOwnerStatus.BelongsToAlly;
    }

    private sealed class MapProvince(int id, int ownerId, bool isUsers, IReadOnlyDictionary<int, ProvinceOwnerStatus> around)
        : BaseObject, IMapProvince
    {
        public int provinceId => id;
        public int ownerCountryId => ownerId;
        public bool isUserProvince => isUsers;
        public IReadOnlyDictionary<int, ProvinceOwnerStatus> neighbours => around;
    }

    private sealed class FrontsUpdateOperation(MapProvince mapProvince, IMapFront mapFront) : IMapProvinceElementsUpdateOperation
    {
        public void Perform() => mapFront.UpdateFrontsAt(mapProvince);
    }
}

namespace MapRoom.World;

public sealed class ProvinceInfoAccessProvider(
    IPlayer userPlayer, IProvinceInfoAccessCountryRelationsValidator relationsValidator, IBattle battle)
    : BaseObject, IProvinceInfoAccessProvider
{
    public bool UserCanWatchTroopsDetailsAt(int provinceId)
    {
        if (IsFriendly(provinceId))
            return true;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (IsFriendly(neighbour.provinceId))
                return true;
        return false;
    }

    public bool UserCanWatchBattleCommandResults(IReadOnlyList<int>? provincesIds)
    {
        if (provincesIds is null or { Count: 0 } || battle.currentPlayer == userPlayer)
            return true;
        foreach (var provinceId in provincesIds)
            if (userPlayer.IsOwnerOf(provinceId) || userPlayer.IsNeighbourOf(battle.GetProvinceBy(provinceId)))
                return true;
        return false;
    }

    private bool IsFriendly(int provinceId)
    {
        var ownerId = battle.GetProvinceOwnerId(provinceId);
        return ownerId == userPlayer.country.id || relationsValidator.CanAccessEachOtherTroopsInfo(userPlayer.country.id, ownerId);
    }
}

namespace MapRoom.Ai;

/// <summary>Tells how far it is from the interior to the country's borders with strong enemies, or at peace with anybody.</summary>
internal sealed class FrontSearch(IBattle battle, IPlayer player, bool hasEnemies, float leastThreat)
{
    /// <summary>The searches from neighbouring provinces cross the same ones.</summary>
    private readonly Dictionary<int, bool> _isFront = [];

    public int GetDistanceFrom(AiCommandPossibleTarget start, int avoidedProvinceId) => start.GetDistanceToNearest(
        (province, _) => province != avoidedProvinceId && player.IsOwnerOf(province) && !battle.IsWaterProvince(province),
        (province, _) => IsFront(province));

    public static bool IsBoundary(IBattle battle, int provinceId, IPlayer player, bool hasEnemies)
    {
        var countryId = player.country.id;
        var neighbours = battle.GetProvinceNeighbours(provinceId);
        for (var i = 0; i < neighbours.Count; i++) // foreach would allocate an enumerator for each province
            if (neighbours[i].provinceId is var neighbour
                && IsAcrossBorder(battle, neighbour, countryId, hasEnemies) && !battle.IsWaterProvince(neighbour))
                return true;
        return false;
    }

    private static bool IsAcrossBorder(IBattle battle, int provinceId, int countryId, bool hasEnemies) => hasEnemies
        ? battle.IsEnemyProvince(provinceId, countryId)
        : battle.GetProvinceOwnerId(provinceId) != countryId;

    private bool IsFront(int provinceId) => _isFront.TryGetValue(provinceId, out var known)
        ? known
        : _isFront[provinceId] = player.IsOwnerOf(provinceId)
            && IsBoundary(battle, provinceId, player, hasEnemies)
            && battle.GetEnemyNeighboursStrength(provinceId, player.country.id) >= leastThreat;
}

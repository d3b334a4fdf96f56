namespace MapRoom.Ai;

/// <summary>Tells how far it is over the country's own land to the nearest of its provinces that count as the front.</summary>
internal sealed class FrontSearch(IBattle battle, IPlayer player, Predicate<int> isFront)
{
    /// <summary>The searches from neighbouring provinces cross the same ones.</summary>
    private readonly Dictionary<int, bool> _isFront = [];

    public int GetDistanceFrom(AiCommandPossibleTarget start, int avoidedProvinceId) => start.GetDistanceToNearest(
        (province, _) => province != avoidedProvinceId && player.IsOwnerOf(province) && !battle.IsWaterProvince(province),
        (province, _) => IsFront(province));

    private bool IsFront(int provinceId) => _isFront.TryGetValue(provinceId, out var known)
        ? known
        : _isFront[provinceId] = player.IsOwnerOf(provinceId) && isFront(provinceId);
}

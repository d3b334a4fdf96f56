namespace MapRoom.Commands;

/// <summary>The questions that all kinds of commands ask about provinces.</summary>
internal static class BattleExtensions
{
    /// <summary>Whether the first way from the one province to the other lets the troops cross.</summary>
    public static bool CanCross(this IBattle battle, int sourceProvinceId, int destinationProvinceId, TroopsBranch branch)
    {
        var link = battle.GetLink(sourceProvinceId, destinationProvinceId);
        return link?.CanMoveTroopsFrom(sourceProvinceId, battle.GetProvinceOwnerId(sourceProvinceId), branch) == true;
    }

    public static IProvinceNeighbour? GetLink(this IBattle battle, int sourceProvinceId, int destinationProvinceId)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(sourceProvinceId))
        {
            if (neighbour.provinceId == destinationProvinceId)
                return neighbour;
        }
        return null;
    }

    public static int GetUnitsTotalAt(this IBattle battle, int provinceId, TroopsBranch branch) =>
        battle.GetProvinceTroops(provinceId)?.GetUnitsTotal(branch) ?? 0;

    public static bool HasTroopsAt(this IBattle battle, int provinceId) => battle.GetProvinceTroops(provinceId) is { empty: false };
}

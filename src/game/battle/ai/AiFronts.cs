namespace MapRoom.Ai;

/// <summary>Map queries for the AI.</summary>
internal static class AiFronts
{
    public static bool IsEnemyProvince(this IBattle battle, int provinceId, int playerCountryId) =>
        battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(provinceId), playerCountryId);

    /// <summary>Units of any branch.</summary>
    public static bool HasTroopsIn(this IBattle battle, int provinceId) => battle.GetProvinceTroops(provinceId) is { empty: false };

    /// <summary>On land, at sea or at the far end of a sea route.</summary>
    public static bool HasEnemyNeighbour(this IBattle battle, int provinceId, int playerCountryId)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.IsEnemyProvince(neighbour.provinceId, playerCountryId))
                return true;
        return false;
    }

    /// <summary>The total strength of adjacent enemy land units, artillery excluded.</summary>
    public static float GetEnemyNeighboursStrength(this IBattle battle, int provinceId, int playerCountryId)
    {
        var strength = 0f;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.IsEnemyProvince(neighbour.provinceId, playerCountryId))
                strength += battle.GetProvinceTroops(neighbour.provinceId).GetFightingStrength();
        return strength;
    }

    /// <summary>Returns a new list. The player's seas are excluded, since land troops can neither stand nor retreat there.</summary>
    public static List<int> GetOwnLandAround(this IBattle battle, int provinceId, IPlayer player)
    {
        var provinces = new List<int>();
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (player.IsOwnerOf(neighbour.provinceId) && !battle.IsWaterProvince(neighbour.provinceId))
                provinces.Add(neighbour.provinceId);
        return provinces;
    }

    /// <summary>Whether land troops can get there in one move.</summary>
    public static bool CanMoveTroops(this IBattle battle, int fromProvinceId, int toProvinceId, int troopsOwner)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(fromProvinceId))
            if (neighbour.provinceId == toProvinceId)
                return neighbour.CanMoveTroopsFrom(fromProvinceId, troopsOwner, TroopsBranch.Land);
        return false;
    }
}

namespace MapRoom.Ai;

/// <summary>Map queries for the AI.</summary>
internal static class AiFronts
{
    public static bool IsEnemyProvince(this IBattle battle, int provinceId, int playerCountryId) =>
        battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(provinceId), playerCountryId);

    /// <summary>Whether the country began with the province, whoever holds it now.</summary>
    public static bool IsHome(this IBattle battle, int provinceId, int playerCountryId) =>
        battle.GetProvinceInitialOwnerId(provinceId) == playerCountryId;

    /// <summary>Whether an enemy's land troops could move in. Fleets cannot, nor can anybody over a closed sea route.</summary>
    public static bool HasEnemyNeighbour(this IBattle battle, int provinceId, int playerCountryId)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.IsThreat(neighbour, provinceId, playerCountryId))
                return true;
        return false;
    }

    /// <summary>The total strength of the enemy land units that could move in, artillery excluded.</summary>
    public static float GetEnemyNeighboursStrength(this IBattle battle, int provinceId, int playerCountryId)
    {
        var strength = 0f;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.IsThreat(neighbour, provinceId, playerCountryId))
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

    /// <summary>The fighting units of the largest enemy army that could move in from anywhere but the given province.</summary>
    public static int GetLargestArmyNextDoor(this IBattle battle, int provinceId, int exceptProvinceId, int playerCountryId)
    {
        var largest = 0;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (neighbour.provinceId != exceptProvinceId && battle.IsThreat(neighbour, provinceId, playerCountryId))
                largest = Math.Max(largest, battle.GetProvinceTroops(neighbour.provinceId).GetFightingUnitsTotal());
        return largest;
    }

    /// <summary>Whether the province is an enemy capital without defenders, or the way to one next door.</summary>
    public static bool OpensCapital(this IBattle battle, int provinceId, int playerCountryId)
    {
        if (battle.IsOpenCapital(provinceId, playerCountryId))
            return true;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.IsOpenCapital(neighbour.provinceId, playerCountryId)
                && neighbour.CanMoveTroopsFrom(provinceId, playerCountryId, TroopsBranch.Land))
                return true;
        return false;
    }

    private static bool IsOpenCapital(this IBattle battle, int provinceId, int playerCountryId) =>
        battle.IsProvinceCapital(provinceId)
        && battle.IsEnemyProvince(provinceId, playerCountryId)
        && !battle.GetProvinceTroops(provinceId).HasFightingUnits();

    /// <summary>A way that the enemy can go is open to him in both directions.</summary>
    private static bool IsThreat(this IBattle battle, IProvinceNeighbour neighbour, int provinceId, int playerCountryId) =>
        battle.IsEnemyProvince(neighbour.provinceId, playerCountryId)
        && neighbour.CanMoveTroopsFrom(provinceId, battle.GetProvinceOwnerId(neighbour.provinceId), TroopsBranch.Land);
}

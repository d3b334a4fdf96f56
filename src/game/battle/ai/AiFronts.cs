using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Map queries for the AI.</summary>
internal static class AiFronts
{
    public static bool IsEnemyProvince(this IBattle battle, int provinceId, int playerCountryId) =>
        battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(provinceId), playerCountryId);

    /// <summary>Whether the country began with the province, whoever holds it now.</summary>
    public static bool IsHome(this IBattle battle, int provinceId, int playerCountryId) =>
        battle.GetProvinceInitialOwnerId(provinceId) == playerCountryId;

    /// <summary>Whether an enemy holds land or sea next door.</summary>
    public static bool HasEnemyNeighbour(this IBattle battle, int provinceId, int playerCountryId)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.IsEnemyProvince(neighbour.provinceId, playerCountryId))
                return true;
        return false;
    }

    /// <summary>Whether an enemy holds land next door; at peace, any other country. Closed sea routes don't count.</summary>
    public static bool IsBoundary(this IBattle battle, int provinceId, int playerCountryId, int? exceptProvinceId = null)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (neighbour.provinceId != exceptProvinceId && battle.IsAcrossBoundary(neighbour, provinceId, playerCountryId))
                return true;
        return false;
    }

    /// <summary>The total strength of the enemy land units that could move in from there, artillery excluded.</summary>
    public static float GetEnemyNeighboursStrength(
        this IBattle battle, int provinceId, int playerCountryId, int? exceptProvinceId = null)
    {
        var strength = 0f;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (neighbour.provinceId != exceptProvinceId && battle.IsThreat(neighbour, provinceId, playerCountryId))
                strength += battle.GetProvinceTroops(neighbour.provinceId).GetFightingStrength();
        return strength;
    }

    /// <summary>Whether the enemies next door are stronger than those inside.</summary>
    public static bool IsEndangered(this IBattle battle, int provinceId, IPlayer player) =>
        battle.GetEnemyNeighboursStrength(provinceId, player.country.id) > player.army.GetTroopsAt(provinceId).GetFightingStrength();

    /// <summary>The total strength of the land units across the boundary, artillery excluded.</summary>
    public static float GetForeignStrengthAround(this IBattle battle, int provinceId, int playerCountryId)
    {
        var strength = 0f;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (battle.IsAcrossBoundary(neighbour, provinceId, playerCountryId))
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

    /// <summary>A way that the enemy can go is open to him in both directions.</summary>
    public static bool IsThreat(this IBattle battle, IProvinceNeighbour neighbour, int provinceId, int playerCountryId) =>
        battle.IsEnemyProvince(neighbour.provinceId, playerCountryId)
        && neighbour.CanMoveTroopsFrom(provinceId, battle.GetProvinceOwnerId(neighbour.provinceId), TroopsBranch.Land);

    /// <summary>Who holds the sea may cross where the enemy can't.</summary>
    private static bool IsAcrossBoundary(this IBattle battle, IProvinceNeighbour neighbour, int provinceId, int playerCountryId) =>
        battle.IsForeignProvince(neighbour.provinceId, playerCountryId)
        && (neighbour.CanMoveTroopsFrom(provinceId, playerCountryId, TroopsBranch.Land)
            || neighbour.CanMoveTroopsFrom(provinceId, battle.GetProvinceOwnerId(neighbour.provinceId), TroopsBranch.Land));

    private static bool IsForeignProvince(this IBattle battle, int provinceId, int playerCountryId)
    {
        var owner = battle.GetProvinceOwnerId(provinceId);
        if (owner == playerCountryId || battle.IsNeutralProvince(provinceId) || battle.IsWaterProvince(provinceId))
            return false;
        return battle.AreInEnemiesRelations(owner, playerCountryId) || !battle.HasCountryEnemies(playerCountryId);
    }
}

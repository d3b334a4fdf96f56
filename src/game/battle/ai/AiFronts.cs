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

    /// <summary>Whether an enemy holds land next door; at peace, any other country.</summary>
    public static bool IsBoundary(this IBattle battle, int provinceId, int playerCountryId, int? exceptProvinceId = null)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (neighbour.provinceId != exceptProvinceId && battle.IsForeignProvince(neighbour.provinceId, playerCountryId))
                return true;
        return false;
    }

    /// <summary>The total strength of the enemy land units next door, artillery excluded.</summary>
    public static float GetEnemyNeighboursStrength(
        this IBattle battle, int provinceId, int playerCountryId, int? exceptProvinceId = null)
    {
        var strength = 0f;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (neighbour.provinceId != exceptProvinceId && battle.IsEnemyProvince(neighbour.provinceId, playerCountryId))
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
            if (battle.IsForeignProvince(neighbour.provinceId, playerCountryId))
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

    private static bool IsForeignProvince(this IBattle battle, int provinceId, int playerCountryId)
    {
        var owner = battle.GetProvinceOwnerId(provinceId);
        if (owner == playerCountryId || battle.IsNeutralProvince(provinceId) || battle.IsWaterProvince(provinceId))
            return false;
        return battle.AreInEnemiesRelations(owner, playerCountryId) || !battle.HasCountryEnemies(playerCountryId);
    }
}

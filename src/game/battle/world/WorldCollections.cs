namespace MapRoom.World;

/// <summary>Allocation-free <c>foreach</c> over players, provinces and units. Don't add or remove any meanwhile.</summary>
public static class WorldCollections
{
    /// <summary>Destroyed players too, but not the guerrillas.</summary>
    public static Indexed<IPlayersRepository, IPlayer> All(this IPlayersRepository players) =>
        new(players, players.playersTotal, static (source, index) => source.GetPlayerAt(index));

    public static Indexed<IProvincesRepository, IProvince> All(this IProvincesRepository provinces) =>
        new(provinces, provinces.provincesTotal, static (source, index) => source.GetProvinceAt(index));

    public static Indexed<IPlayer, int> ProvinceIds(this IPlayer player) =>
        new(player, player.provincesTotal, static (source, index) => source.GetProvinceAt(index));

    /// <summary>None where there are no troops.</summary>
    public static Indexed<(IPlayerArmyTroops?, TroopsBranch), IPlayerArmyTroopsUnit> Units(this IPlayerArmyTroops? troops,
        TroopsBranch branch) =>
        new((troops, branch), troops?.GetUnitsTotal(branch) ?? 0, static (source, index) => source.Item1!.GetUnitAt(index, source.Item2));
}

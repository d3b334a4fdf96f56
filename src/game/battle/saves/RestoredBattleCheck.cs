namespace MapRoom.Saves;

/// <summary>Validates across chunks: the map, the players and their armies must agree.</summary>
public sealed class RestoredBattleCheck(IBattle battle, IPlayersRepository players, IProvincesRepository provinces) : BaseObject
{
    private IEnumerable<IPlayer> allPlayers => Enumerable.Range(0, players.playersTotalWithGuerrilla).Select(players.GetPlayerAt);

    /// <summary>Throws when the restored battle could never have been played.</summary>
    public void Run()
    {
        Demand(battle.turnNumber >= 1, $"it is in turn {battle.turnNumber}");
        CheckOwners();
        var unitIds = new HashSet<int>();
        foreach (var player in allPlayers)
        {
            Demand(float.IsFinite(player.readiness), $"country {player.country.id} has no readiness");
            foreach (var provinceId in player.army.troopsProvinces)
                CheckTroops(player, provinceId, unitIds);
        }
    }

    private void CheckOwners()
    {
        var owned = new HashSet<int>();
        foreach (var player in allPlayers)
            foreach (var id in Enumerable.Range(0, player.provincesTotal).Select(player.GetProvinceAt))
                Demand(battle.HasProvince(id) && battle.GetProvinceOwnerId(id) == player.country.id && owned.Add(id),
                    $"country {player.country.id} lists province {id} against the map");
        foreach (var province in Enumerable.Range(0, provinces.provincesTotal).Select(provinces.GetProvinceAt))
            Demand(owned.Contains(province.id) || IsUnowned(province), $"the owner of province {province.id} doesn't list it");
    }

    /// <summary>A scenario may give provinces to a country that takes no part.</summary>
    private bool IsUnowned(IProvince province) => battle.IsNeutralProvince(province.id)
        || (battle.GetProvinceOwnerId(province.id) == province.initialOwnerCountryId
            && battle.GetPlayer(province.initialOwnerCountryId) == null);

    private void CheckTroops(IPlayer player, int provinceId, HashSet<int> unitIds)
    {
        var troops = player.army.GetTroopsAt(provinceId)!;
        Demand(battle.HasProvince(provinceId) && (troops.empty || player.IsOwnerOf(provinceId)),
            $"troops of country {player.country.id} stand in the foreign province {provinceId}");
        foreach (var branch in TroopsBranches.All)
            for (var i = 0; i < troops.GetUnitsTotal(branch); i++)
                Demand(unitIds.Add(troops.GetUnitAt(i, branch).id), $"a unit in province {provinceId} has the id of another");
    }

    private static void Demand(bool isSound, string otherwise)
    {
        if (!isSound)
            throw new InvalidDataException($"The stored battle contradicts itself: {otherwise}");
    }
}

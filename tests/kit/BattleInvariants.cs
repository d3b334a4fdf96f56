namespace MapRoom.Tests.Kit;

/// <summary>What must hold in every battle at every moment between two orders.</summary>
public static class BattleInvariants
{
    public static void Check(IBattle battle, IPlayersRepository players, IProvincesRepository provinces)
    {
        var places = new Dictionary<int, string>();
        for (var i = 0; i < players.playersTotalWithGuerrilla; i++)
        {
            var player = players.GetPlayerAt(i);
            foreach (var provinceId in player.army.troopsProvinces)
                CheckTroops(battle, player, provinceId, places);
        }
        for (var i = 0; i < provinces.provincesTotal; i++)
            CheckOwner(battle, players, provinces.GetProvinceAt(i).id);
    }

    private static void CheckTroops(IBattle battle, IPlayer player, int provinceId, Dictionary<int, string> places)
    {
        var troops = player.army.GetTroopsAt(provinceId)!;
        if (troops.empty)
            return;
        var place = $"province {provinceId} of country {player.country.id}";
        Assert.True(player.IsOwnerOf(provinceId), $"Troops stand in a foreign province: {place}");
        foreach (var branch in Enum.GetValues<TroopsBranch>())
        {
            var total = troops.GetUnitsTotal(branch);
            Assert.True(total <= PlayerArmy.MAX_UNITS_IN_DIVISION, $"{total} units of {branch} in {place}");
            Assert.True(total == 0 || branch == TroopsBranch.Navy == battle.IsWaterProvince(provinceId), $"{branch} troops in {place}");
            for (var i = 0; i < total; i++)
            {
                var unit = troops.GetUnitAt(i, branch);
                Assert.True(unit.alive, $"A dead {unit.type} in {place}");
                Assert.True(places.TryAdd(unit.id, place), $"{unit.type} {unit.id} in {place} and in {places[unit.id]}");
            }
        }
    }

    private static void CheckOwner(IBattle battle, IPlayersRepository players, int provinceId)
    {
        var owners = Enumerable.Range(0, players.playersTotalWithGuerrilla).Select(players.GetPlayerAt).Where(player => player.IsOwnerOf(provinceId)).ToArray();
        Assert.True(owners.Length <= 1, $"Province {provinceId} has {owners.Length} owners");
        Assert.True(
            owners.Length == 1 ? battle.GetProvinceOwnerId(provinceId) == owners[0].country.id : battle.IsNeutralProvince(provinceId),
            $"Province {provinceId} is said to belong to country {battle.GetProvinceOwnerId(provinceId)}");
    }
}

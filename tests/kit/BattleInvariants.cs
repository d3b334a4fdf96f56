namespace MapRoom.Tests.Kit;

/// <summary>Invariants that must hold in every battle between any two orders.</summary>
public static class BattleInvariants
{
    public static void Check(RulesBattle game) => Check(game.Get<ServiceContainer>());

    public static void Check(ServiceContainer services)
    {
        CheckMap(services.Resolve<IBattle>(), services.Resolve<IPlayersRepository>(), services.Resolve<IProvincesRepository>());
        CheckRelations(services.Resolve<IBattle>(), services.Resolve<ICountriesRelationsProvider>());
        foreach (var player in services.Resolve<IPlayersRepository>().All())
            CheckMeans(player);
        var points = services.Resolve<IUserDiplomacyPointsProvider>();
        Assert.True(points.currentDiplomacyPoints >= 0, $"The user has {points.currentDiplomacyPoints} diplomacy points");
    }

    private static void CheckMeans(IPlayer player)
    {
        if (player.availableResources < 0 || player.readiness is not (>= 0 and <= 100))
            Assert.Fail($"Country {player.country.id} has {player.availableResources} resources and a readiness of {player.readiness}");
    }

    private static void CheckRelations(IBattle battle, ICountriesRelationsProvider relations)
    {
        var countries = relations.allCountriesDiplomacies.ToList();
        var alliances = countries.Select(country => country.alliance).Distinct().ToList();
        Assert.Equal(countries.Select(country => country.countryId).Order(),
            alliances.SelectMany(alliance => alliance.allianceParticipants).Order());
        Assert.Distinct(alliances.Where(alliance => !alliance.isEmpty).Select(alliance => alliance.index));
        foreach (var one in countries)
        {
            if (battle.GetPlayer(one.countryId)!.isDestroyed && !battle.IsUserCountry(one.countryId))
                Assert.Fail($"The destroyed country {one.countryId} still has relations");
            foreach (var other in countries)
                CheckPair(one, other);
        }
    }

    /// <summary>Relations are mutual, allies are not at war, and a truce only interrupts a war.</summary>
    private static void CheckPair(ICountryDiplomacy one, ICountryDiplomacy other)
    {
        var isWar = one.alliance.IsInWarWith(other.alliance);
        if (one.GetRelationTo(other) != other.GetRelationTo(one)
            || (isWar ? one.alliance == other.alliance : one.IsInTruceWith(other.countryId)))
            Assert.Fail($"The relations of the countries {one.countryId} and {other.countryId} contradict each other");
    }

    private static void CheckMap(IBattle battle, IPlayersRepository players, IProvincesRepository provinces)
    {
        var owners = new Dictionary<int, int>();
        var places = new Dictionary<int, string>();
        for (var i = 0; i < players.playersTotalWithGuerrilla; i++)
        {
            CollectProvinces(players.GetPlayerAt(i), owners);
            foreach (var provinceId in players.GetPlayerAt(i).army.troopsProvinces)
                CheckTroops(battle, players.GetPlayerAt(i), provinceId, owners, places);
        }
        for (var i = 0; i < provinces.provincesTotal; i++)
            CheckOwner(battle, provinces.GetProvinceAt(i).id, owners);
    }

    private static void CollectProvinces(IPlayer player, Dictionary<int, int> owners)
    {
        for (var i = 0; i < player.provincesTotal; i++)
        {
            var provinceId = player.GetProvinceAt(i);
            if (!owners.TryAdd(provinceId, player.country.id))
                Assert.Fail($"Province {provinceId} belongs to the countries {owners[provinceId]} and {player.country.id}");
        }
    }

    private static void CheckTroops(
        IBattle battle, IPlayer player, int provinceId, Dictionary<int, int> owners, Dictionary<int, string> places)
    {
        var troops = player.army.GetTroopsAt(provinceId)!;
        if (troops.empty)
            return;
        var place = $"province {provinceId} of country {player.country.id}";
        if (owners.GetValueOrDefault(provinceId, -1) != player.country.id)
            Assert.Fail($"Troops stand in a foreign province: {place}");
        foreach (var branch in TroopsBranches.All)
        {
            var total = troops.GetUnitsTotal(branch);
            if (total > PlayerArmy.MAX_UNITS_IN_DIVISION
                || (total > 0 && branch == TroopsBranch.Navy != battle.IsWaterProvince(provinceId)))
                Assert.Fail($"{total} units of {branch} in {place}");
            for (var i = 0; i < total; i++)
                CheckUnit(troops.GetUnitAt(i, branch), place, places);
        }
    }

    private static void CheckUnit(IPlayerArmyTroopsUnit unit, string place, Dictionary<int, string> places)
    {
        if (!unit.alive)
            Assert.Fail($"A dead {unit.type} in {place}");
        if (!places.TryAdd(unit.id, place))
            Assert.Fail($"{unit.type} {unit.id} in {place} and in {places[unit.id]}");
    }

    private static void CheckOwner(IBattle battle, int provinceId, Dictionary<int, int> owners)
    {
        var isRight = owners.TryGetValue(provinceId, out var owner)
            ? battle.GetProvinceOwnerId(provinceId) == owner
            : battle.IsNeutralProvince(provinceId);
        if (!isRight)
            Assert.Fail($"Province {provinceId} is said to belong to country {battle.GetProvinceOwnerId(provinceId)}");
    }
}

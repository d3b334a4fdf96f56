using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class ReadinessTests
{
    /// <summary>
    /// Eight soldiers fight, four Blues fall and their capital with them: -4 * 0.4 - 4 for the Blues, 4 * 0.25 + 3 for the Reds.
    /// A smaller fight counts only for the province.
    /// </summary>
    [Theory]
    [InlineData(4, Place.BlueCapital, 84.4f, 94)]
    [InlineData(4, Place.BlueBorder, 87.6f, 91.5f)]
    [InlineData(3, Place.BlueBorder, 89.2f, 90.5f)]
    public void Follows_battles_and_provinces(int defenders, int province, float blues, float reds)
    {
        using var battle = new SmallBattlePlan().Put(defenders, TroopsUnitType.Infantry, province)
            .ChangeUnits(unit => unit with { softAttack = 26 }).Begin();
        battle.Order(BattleCommandType.Attack, -1, province, battle.Recruit(4, TroopsUnitType.Tanks));
        battle.Order(BattleCommandType.Support, -1, province, battle.Recruit(6, TroopsUnitType.Tanks));
        battle.Apply();
        Assert.Equal((blues, reds), (battle.Blues.readiness, battle.Reds.readiness));
    }

    /// <summary>All six attackers fall, and one defender: -6 * 0.4 for the Reds, 6 * 0.25 for the Blues.</summary>
    [Fact]
    public void A_great_attack_that_fails_is_an_important_defeat()
    {
        var plan = new SmallBattlePlan().Put(6, TroopsUnitType.Infantry, Place.RedBorder)
            .Put(12, TroopsUnitType.Infantry, Place.BlueBorder);
        plan.Dice.Then(0, 0, 0, 0);
        using var battle = plan.Begin();
        var defeats = new List<(int, int, float)>();
        battle.Get<IImportantDefeatReadinessChangeAction>().OnImportantDefeat += (countryId, provinceId, change) =>
            defeats.Add((countryId, provinceId, change));

        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Apply();

        Assert.Equal([(Nation.Red, Place.BlueBorder, -2.4f)], defeats);
        Assert.Equal((87.6f, 91.5f), (battle.Reds.readiness, battle.Blues.readiness));
    }

    /// <summary>The Reds and the Blues have a truce. Only the user, who leads the Reds, pays for a war.</summary>
    [Theory]
    [InlineData(Nation.Red, CountriesRelations.Ally, Nation.Green, 93, 90, 93)]
    [InlineData(Nation.Blue, CountriesRelations.Ally, Nation.Green, 90, 93, 93)]
    [InlineData(Nation.Red, CountriesRelations.Enemy, Nation.Blue, 78, 90, 90)]
    [InlineData(Nation.Blue, CountriesRelations.Enemy, Nation.Red, 90, 90, 90)]
    [InlineData(Nation.Blue, CountriesRelations.Enemy, Nation.Green, 90, 90, 90)]
    public void Follows_alliances_and_wars(int countryId, CountriesRelations relations, int otherId, float reds, float blues, float greens)
    {
        using var battle = new SmallBattlePlan().Begin();
        var diplomacy = battle.Get<ICountriesRelationsProvider>();
        diplomacy.ChangeRelations(Nation.Red, Nation.Blue, CountriesRelations.Truce, turns: 5);

        diplomacy.ChangeRelations(countryId, otherId, relations, turns: 0);

        Assert.Equal(relations, diplomacy.GetCountriesRelations(countryId, otherId, includeDestroyedCountries: false));
        Assert.Equal((reds, blues, greens), (battle.Reds.readiness, battle.Blues.readiness, battle.Greens.readiness));
    }

    /// <summary>The Blues took the Greens' capital before; losing it again does not hurt them like their own.</summary>
    [Fact]
    public void Only_the_first_owner_mourns_a_key_province()
    {
        using var battle = new SmallBattlePlan().Begin();
        battle.Battle.OccupyProvince(Place.GreenCapital, battle.Blues);
        battle.Order(BattleCommandType.Attack, -1, Place.GreenCapital, battle.Recruit(1, TroopsUnitType.Infantry));
        battle.Apply();
        Assert.Equal((89.2f, 90.5f), (battle.Blues.readiness, battle.Reds.readiness));
    }

    [Fact]
    public void The_end_of_a_country_encourages_its_enemies()
    {
        using var battle = new SmallBattlePlan().AtWar(Nation.Green, Nation.Blue).Begin();
        battle.Greens.readiness = 50;
        foreach (var province in battle.Blues.GetAllProvinces("land"))
            battle.Battle.OccupyProvince(province, battle.Reds);
        Assert.Equal((96, 56), (battle.Reds.readiness, battle.Greens.readiness));
    }

    /// <summary>Each province brings the Reds 0.5.</summary>
    [Fact]
    public void A_province_counts_once_though_a_listener_throws()
    {
        using var battle = new SmallBattlePlan { MayFail = true }.Begin();
        var changes = (IReadinessChangeAction)battle.Get<IImportantDefeatReadinessChangeAction>();
        changes.OnReadinessChanged += (_, _) => throw new InvalidOperationException("listener");
        foreach (var province in new[] { Place.BlueBorder, Place.BluePort })
        {
            battle.Order(BattleCommandType.Attack, -1, province, battle.Recruit(1, TroopsUnitType.Infantry));
            battle.Apply();
        }
        Assert.Equal(91, battle.Reds.readiness);
    }

    [Fact]
    public void A_country_without_factors_stays_ready()
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/countries_fatigue_factors"] = new CountriesFatigueSettings([new(Nation.Red, startReadiness: 90)]);
        using var battle = plan.Begin();
        battle.Order(BattleCommandType.Attack, -1, Place.BlueCapital, battle.Recruit(1, TroopsUnitType.Infantry));
        battle.Apply();
        Assert.Equal((100, 93), (battle.Blues.readiness, battle.Reds.readiness));
    }
}

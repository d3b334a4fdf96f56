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
        using var battle = new SmallBattlePlan().Put(defenders, TroopsUnitType.Infantry, province).ChangeUnits(unit => unit with { softAttack = 26 }).Begin();
        battle.Order(BattleCommandType.Attack, -1, province, battle.Recruit(4, TroopsUnitType.Tanks));
        battle.Order(BattleCommandType.Support, -1, province, battle.Recruit(6, TroopsUnitType.Tanks));
        battle.Apply();
        Assert.Equal((blues, reds), (battle.Blues.readiness, battle.Reds.readiness));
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

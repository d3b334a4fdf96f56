using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.Nation;

namespace MapRoom.Tests.Battle;

public sealed class CalledOffOrdersTests
{
    private const int FromTheSea = -1;

    [Fact]
    public void A_truce_calls_off_the_attacks_on_that_country_and_nothing_else()
    {
        using var battle = new SmallBattlePlan().AtWar(Red, Green).Put(2, TroopsUnitType.Infantry, Place.RedBorder)
            .Put(1, TroopsUnitType.FieldArtillery, Place.RedCapital).Put(1, TroopsUnitType.Tanks, Place.RedPort).Begin();
        var otherLanding = battle.Order(BattleCommandType.Attack, FromTheSea, Place.GreenPort, battle.Recruit(1, TroopsUnitType.Infantry));
        battle.Order(BattleCommandType.Attack, FromTheSea, Place.BluePort, battle.Recruit(1, TroopsUnitType.Infantry));
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Support, Place.RedCapital, Place.BlueBorder);
        var march = battle.Order(BattleCommandType.Relocate, Place.RedPort, Place.RedCapital);

        battle.Change(Red, Blue, CountriesRelations.Truce, turns: 3);

        Assert.Equal([otherLanding, march], Pending(battle));
        Assert.All(battle.UnitsAt(Place.RedBorder), unit => Assert.Equal(TroopsUnitState.Idle, unit.state));
    }

    [Theory]
    [InlineData("declared")]
    [InlineData("resumed by betrayal")]
    [InlineData("resumed after a truce")]
    [InlineData("inherited")]
    public void A_war_with_the_holder_of_a_sea_route_calls_off_the_crossing(string war)
    {
        using var battle = new SmallBattlePlan().AtPeace().Give(Place.BluePort, Red)
            .Put(1, TroopsUnitType.Infantry, Place.RedPort).Put(1, TroopsUnitType.Infantry, Place.RedBorder).Begin();
        battle.Battle.OccupyProvince(Place.MiddleSea, battle.Greens);
        var relations = battle.Get<ICountriesRelationsProvider>();
        if (war != "declared")
            battle.Change(Green, war == "inherited" ? Blue : Red, CountriesRelations.Enemy);
        if (war.StartsWith("resumed", StringComparison.Ordinal))
            battle.Change(Green, Red, CountriesRelations.Truce, turns: 3);
        battle.Order(BattleCommandType.Relocate, Place.RedPort, Place.BluePort);
        var overLand = battle.Order(BattleCommandType.Relocate, Place.RedBorder, Place.RedCapital);

        if (war == "inherited")
            battle.Change(Red, Blue, CountriesRelations.Ally);
        else if (war == "resumed after a truce")
            relations.FinishTruce(relations.GetUserDiplomacy().GetTruceWith(Green));
        else
            battle.Change(Red, Green, CountriesRelations.Enemy);

        Assert.Equal([overLand], Pending(battle));
    }

    [Fact]
    public void A_support_across_a_sea_route_that_a_new_enemy_holds_is_called_off_and_its_attack_goes_on()
    {
        using var battle = new SmallBattlePlan().AtPeace().AtWar(Red, Blue).Give(Place.BlueCapital, Red)
            .Put(1, TroopsUnitType.Infantry, Place.RedPort).Put(1, TroopsUnitType.Infantry, Place.BlueCapital).Begin();
        battle.Battle.OccupyProvince(Place.MiddleSea, battle.Greens);
        var attack = battle.Order(BattleCommandType.Attack, Place.BlueCapital, Place.BluePort);
        battle.Order(BattleCommandType.Support, Place.RedPort, Place.BluePort);

        battle.Change(Red, Green, CountriesRelations.Enemy);

        Assert.Equal([attack], Pending(battle));
    }

    private static IEnumerable<IBattleCommand> Pending(SmallBattle battle) =>
        Enumerable.Range(0, battle.Get<IBattleCommandsQueue>().commandsTotal).Select(battle.Get<IBattleCommandsQueue>().GetCommandAt);
}

using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.Nation;

namespace MapRoom.Tests.Battle;

public sealed class PointsAndBlocksTests
{
    [Fact]
    public void Points_grow_each_turn_and_stay_between_zero_and_the_maximum()
    {
        using var battle = new SmallBattlePlan().Begin();
        var points = battle.Get<IUserDiplomacyPointsProvider>();
        var prices = battle.Get<IUserDiplomacyActionsAplicator>();
        var told = new List<int>();
        points.OnDiplomacyPointsAmountChanged += (current, _) => told.Add(current);

        for (var turn = 0; turn < 3; turn++)
            battle.EndTurn();
        points.ChangeMaxDiplomacyPointsProvider(new Stub<IMaxDiplomacyPointsProvider>().With("maxDiplomacyPoints", 8).Object);
        Assert.True(prices.IsEnoughPointsFor(DiplomacyAction.LeaveAlliance));
        Assert.False(prices.IsEnoughPointsFor(DiplomacyAction.OfferResources));
        prices.PayFor(DiplomacyAction.OfferResources);

        Assert.Equal([35, 40, 40, 8, 0], told);
    }

    [Fact]
    public void An_action_without_a_price_is_free()
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/diplomacy_actions"] = new DiplomacyActionsConfig([new("Small", [])]);
        using var battle = plan.Begin();
        battle.Get<IUserDiplomacyPointsProvider>().OnDiplomacyPointsAmountChanged += (_, _) => Assert.Fail("The points were written");

        battle.Get<IUserDiplomacyActionsAplicator>().PayFor(DiplomacyAction.StartWar);

        Assert.Equal(0, battle.Get<IUserDiplomacyActionsAplicator>().GetPriceFor(DiplomacyAction.StartWar));
    }

    [Theory]
    [InlineData(CountriesRelations.Truce, 3)]
    [InlineData(CountriesRelations.Neutral, 2)]
    [InlineData(CountriesRelations.Ally, 0)]
    public void A_block_lasts_as_many_turn_starts_as_the_scenario_says(CountriesRelations offer, int turns)
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/diplomacy_actions_durations"] = new DiplomacyActionsDurationsConfig(
            [new("Small", minTruce: 5, maxTruce: 5, blockTruce: 3, blockPeace: 2, blockAlly: 0, minDivisionsLend: 1, maxDivisionsLend: 1)]);
        using var battle = plan.Begin();

        battle.Get<IDiplomacyBlocksProvider>().StartDiplomacyBlock(Red, Green, offer);

        for (var left = turns; left > 0; left--, battle.EndTurn())
            Assert.Equal(left, battle.TurnsBlocked(Red, Green, offer));
        Assert.False(battle.Get<IDiplomacyBlocksProvider>().IsOfferBlocked(Red, Green, offer));
    }

    [Theory]
    [InlineData(CountriesRelations.Truce, -1)]
    [InlineData(CountriesRelations.Neutral, 5)]
    [InlineData(CountriesRelations.Ally, 5)]
    public void Blocks_other_than_of_a_truce_cover_the_allies_while_they_are_allies(CountriesRelations offer, int turnsForAlly)
    {
        using var battle = new SmallBattlePlan().Allied(Blue, Green).Begin();
        battle.Get<IDiplomacyBlocksProvider>().StartDiplomacyBlock(Red, Blue, offer);
        Assert.Equal(turnsForAlly, battle.TurnsBlocked(Red, Green, offer));

        battle.Get<ICountriesRelationsProvider>().ExitAlliance(Blue);

        Assert.Equal((5, -1), (battle.TurnsBlocked(Red, Blue, offer), battle.TurnsBlocked(Red, Green, offer)));
    }

    [Theory]
    [InlineData(Red, Blue)]
    [InlineData(Blue, Red)]
    public void A_new_war_keeps_all_computer_players_in_it_but_not_the_user_from_offering_a_truce(int attacker, int victim)
    {
        using var battle = new SmallBattlePlan().AtPeace().Allied(Blue, Green).Begin();

        battle.Change(attacker, victim, CountriesRelations.Enemy);

        Assert.Equal([(Blue, Red), (Green, Red)], BlockedTruces(battle));
    }

    [Theory]
    [InlineData(Green, Red)]
    [InlineData(Red, Green)]
    public void A_war_inherited_from_a_new_ally_is_a_new_war(int one, int other)
    {
        using var battle = new SmallBattlePlan().Begin();

        battle.Change(one, other, CountriesRelations.Ally);

        Assert.Equal([(Blue, Green), (Green, Blue)], BlockedTruces(battle));
    }

    [Fact]
    public void An_expired_truce_blocks_the_next_for_the_full_time()
    {
        using var battle = new SmallBattlePlan().Begin();
        battle.Change(Red, Blue, CountriesRelations.Truce, turns: 1);

        battle.EndTurn();

        Assert.Equal(
            (5, -1), (battle.TurnsBlocked(Blue, Red, CountriesRelations.Truce), battle.TurnsBlocked(Red, Blue, CountriesRelations.Truce)));
    }

    [Fact]
    public void A_destroyed_country_neither_blocks_nor_is_blocked()
    {
        using var battle = new SmallBattlePlan().Begin();
        battle.Change(Blue, Green, CountriesRelations.Enemy);

        battle.Battle.OccupyProvince(Place.GreenCapital, battle.Blues);
        battle.Battle.OccupyProvince(Place.GreenPort, battle.Blues);

        Assert.Empty(BlockedTruces(battle));
    }

    [Fact]
    public void Points_blocks_and_betrayals_survive_a_restart()
    {
        var store = new Store();
        using (var battle = new SmallBattlePlan().SavedIn(store).Begin())
        {
            battle.Change(Red, Blue, CountriesRelations.Truce, turns: 3);
            battle.Get<IDiplomacyModel>().StartWarWith(Blue);
            battle.RunFrames(2);
        }

        using var restored = new SmallBattlePlan().SavedIn(store).Begin();

        Assert.Equal(SmallDiplomacy.PriceOf(DiplomacyAction.StartWar), restored.PointsSpent());
        Assert.Equal([(Blue, Red)], BlockedTruces(restored));
        Assert.True(restored.Get<IDiplomacyAICalculator>().IsCountryBetrayedUser(Red, Blue));
    }

    private static IEnumerable<(int From, int To)> BlockedTruces(SmallBattle battle) =>
        from offering in new[] { Red, Blue, Green }
        from asked in new[] { Red, Blue, Green }
        where battle.TurnsBlocked(offering, asked, CountriesRelations.Truce) > 0
        select (offering, asked);
}

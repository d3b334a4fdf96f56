using MapRoom.Tests.Kit;
using static MapRoom.World.DiplomacyAction;
using static MapRoom.Tests.Kit.Nation;
using static MapRoom.Tests.Kit.Place;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Reds and the Blues are allies; each has four infantry divisions on their common border.</summary>
public sealed class LendingTests
{
    private readonly SmallBattlePlan _plan = Plan();
    private readonly Negotiator _user;

    public LendingTests() => _user = new Negotiator(_plan);

    [Fact]
    public void Lent_divisions_serve_their_turns_and_come_back()
    {
        using var battle = _plan.Begin();
        var lent = battle.UnitsAt(RedBorder).Take(2).ToArray();

        Assert.Equal([true], battle.Perform(OfferDivisions, Blue));
        Assert.Equal(SmallDiplomacy.PriceOf(OfferDivisions), battle.PointsSpent());
        battle.EndTurn();
        Assert.Equal(lent, LentAt(battle, BlueBorder));
        battle.EndTurn();

        Assert.Equal((4, 4), Borders(battle));
        Assert.Empty(LentAt(battle, RedBorder));
    }

    [Theory]
    [InlineData(10, 11, 3, new[] { 10, 11, 6 })]
    [InlineData(10, 9, 3, new[] { 10, 12, 3 })]
    [InlineData(10, 11, 11, new[] { 12, 12, 11 })]
    public void A_group_stays_together_in_the_nearest_province_with_room_or_else_is_split(int border, int capital, int port, int[] after)
    {
        using var battle = _plan.Put(border, Infantry, BlueBorder).Put(capital, Infantry, BlueCapital).Put(port, Infantry, BluePort)
            .Begin();
        _user.UnitsToLend = 3;

        battle.Perform(OfferDivisions, Blue);

        Assert.Equal(after, new[] { BlueBorder, BlueCapital, BluePort }.Select(province => battle.UnitsAt(province).Count));
    }

    [Fact]
    public void Only_own_idle_infantry_and_armour_on_the_border_can_be_lent()
    {
        using var battle = _plan.Put(1, Tanks, RedBorder).Put(2, FieldArtillery, RedBorder).Put(2, Tanks, RedCapital).Begin();
        Borrow(battle);
        battle.Order(BattleCommandType.Relocate, RedBorder, RedCapital, [battle.UnitsAt(RedBorder)[0]]);

        var (province, units) = Assert.Single(battle.Get<IDivisionsLendingOperation>().GetAvailableDivisionsToLend(Blue));

        Assert.Equal(RedBorder, province);
        Assert.Equal([Infantry, Infantry, Infantry, Tanks], units.Select(unit => unit.type));
    }

    [Theory]
    [InlineData(OfferDivisions, 0, 4, "NO_NEIGHBOUR_DIVISIONS blue")]
    [InlineData(OfferDivisions, 4, 12, "NO_PLACE_FOR_LEND_DIVISIONS blue")]
    [InlineData(RequestDivisions, 12, 4, "REQUETS_DIVISIONS_NO_PLACE")]
    [InlineData(RequestDivisions, 4, 0, "REQUETS_DIVISIONS_NO_NEIGHBOUR_DIVISIONS")]
    public void An_impossible_loan_is_explained_and_free(DiplomacyAction action, int inEachRed, int inEachBlue, string message)
    {
        for (var province = RedPort; province <= BluePort; province++)
            _plan.Put(province <= RedBorder ? inEachRed : inEachBlue, Infantry, province);
        using var battle = _plan.Begin();

        Assert.Empty(battle.Perform(action, Blue));

        Assert.Equal((message, 0), (battle.LastDialog(), battle.PointsSpent()));
    }

    [Fact]
    public void A_cancelled_loan_is_free_and_a_refused_request_is_paid()
    {
        using var battle = _plan.Begin();
        _user.UnitsToLend = 0;
        _plan.Dice.Then(Negotiator.No);

        Assert.Empty(battle.Perform(OfferDivisions, Blue)); // a refusal would pay back a price that was never paid
        Assert.Equal([false], battle.Perform(RequestDivisions, Blue));

        Assert.Equal((SmallDiplomacy.PriceOf(RequestDivisions), (4, 4)), (battle.PointsSpent(), Borders(battle)));
    }

    [Fact]
    public void Borrowed_divisions_leave_the_places_of_those_on_the_march_free()
    {
        using var battle = _plan.Put(8, Infantry, RedCapital).Begin();
        battle.Order(BattleCommandType.Relocate, RedCapital, RedBorder);

        Borrow(battle);
        battle.Apply();

        Assert.Equal("REQUEST_DIVISIONS_AGREE_RESULT blue 3 province", battle.LastDialog());
        Assert.Equal((12, 2), (battle.UnitsAt(RedBorder).Count, LentAt(battle, RedCapital).Count));
    }

    [Fact]
    public void Leaving_the_alliance_sends_borrowed_divisions_home_and_calls_off_their_orders()
    {
        using var battle = _plan.Begin();
        Borrow(battle);
        battle.Order(BattleCommandType.Relocate, RedBorder, RedCapital);

        battle.Perform(LeaveAlliance, Blue);
        battle.Apply();

        Assert.Equal((4, 4), Borders(battle));
        BattleInvariants.Check(battle);
    }

    [Fact]
    public void Divisions_that_died_or_were_lost_with_a_province_never_return()
    {
        using var battle = _plan.Begin();
        battle.Get<ILendedDivisionsDistributor>().OnDivisionsReturned += (_, _, _) => Assert.Fail("A return was announced");
        battle.Perform(OfferDivisions, Blue);

        LentAt(battle, BlueBorder)[0].ApplyDamage(100);
        battle.Battle.OccupyProvince(BlueBorder, battle.Greens);
        battle.EndTurn();
        battle.EndTurn();

        Assert.Equal((2, 0), Borders(battle));
    }

    [Fact]
    public void Divisions_without_room_at_home_wait_with_the_borrower()
    {
        using var battle = _plan.Put(12, Infantry, RedPort).Put(12, Infantry, RedCapital).Begin();
        _user.TurnsToLend = 1;
        battle.Perform(OfferDivisions, Blue);
        battle.Reds.army.MoveUnitsTo(RedBorder, battle.Recruit(9, Tanks));

        battle.EndTurn();
        Assert.Equal((12, 5), Borders(battle));
        battle.UnitsAt(RedPort)[0].ApplyDamage(100);
        battle.EndTurn();

        Assert.Equal((12, 4), (battle.UnitsAt(RedPort).Count, battle.UnitsAt(BlueBorder).Count));
    }

    [Fact]
    public void The_divisions_of_a_destroyed_lender_stay_for_good()
    {
        using var battle = _plan.Begin();
        Borrow(battle);

        foreach (var province in new[] { BlueBorder, BlueCapital, BluePort })
            battle.Battle.OccupyProvince(province, battle.Greens);

        Assert.Equal((6, 0), (battle.UnitsAt(RedBorder).Count, LentAt(battle, RedBorder).Count));
    }

    [Fact]
    public void A_lease_goes_on_after_a_restart_without_the_units_that_are_gone()
    {
        var store = new Store();
        using (var battle = _plan.SavedIn(store).Begin())
        {
            battle.Perform(OfferDivisions, Blue);
            battle.Blues.army.RemoveTroopsFrom(BlueBorder, [LentAt(battle, BlueBorder)[0]]);
            battle.EndTurn();
            battle.RunFrames(2);
        }

        using var restored = Plan().SavedIn(store).Begin();
        Assert.Single(LentAt(restored, BlueBorder));
        restored.EndTurn();

        Assert.Equal((3, 4), Borders(restored));
    }

    /// <summary>Blue infantry recovers three points more in a turn than the user's.</summary>
    [Fact]
    public void Borrowed_divisions_keep_the_bonuses_of_their_country_after_a_restart()
    {
        var store = new Store();
        using (var battle = WithHardyBlues(_plan).SavedIn(store).Begin())
        {
            Borrow(battle);
            battle.RunFrames(2);
        }

        using var restored = WithHardyBlues(Plan()).SavedIn(store).Begin();
        restored.EndTurn();

        Assert.Equal([95, 95, 95, 95, 98, 98], restored.UnitsAt(RedBorder).Select(unit => unit.os).Order());

        static SmallBattlePlan WithHardyBlues(SmallBattlePlan plan) =>
            plan.WithAbility("units_regeneration_bonus", "'amount':3,'unit_type':'Infantry'", Blue);
    }

    /// <summary>The list of a province's troops goes by this state.</summary>
    [Fact]
    public void Borrowed_divisions_that_have_moved_are_done_like_the_users_own()
    {
        using var battle = _plan.Begin();
        Borrow(battle);

        battle.Order(BattleCommandType.Relocate, RedBorder, RedCapital);
        battle.Apply();

        Assert.All(battle.UnitsAt(RedCapital), unit => Assert.Equal(TroopsUnitState.Locked, unit.state));
        Assert.Equal(2, LentAt(battle, RedCapital).Count);
    }

    [Fact]
    public void Choosing_no_units_leads_back_to_the_map_where_the_loan_can_be_given_up()
    {
        using var battle = _plan.Begin();
        var clicks = new Queue<int>([RedBorder, IProvinceSelector.NoProvince]);
        var limits = new List<int>();
        var isCancelled = false;
        var map = new Stub<IProvinceSelector>()
            .Do(nameof(IProvinceSelector.ShowFor), (object _, ProvinceSelectedDelegate selected) => selected(clicks.Dequeue()));
        var troops = new Stub<ITroopsSelector>()
            .Do(nameof(ITroopsSelector.Show), (object _, object _, int limit, TroopsSelectionResultDelegate selected) =>
            {
                limits.Add(limit);
                selected(selected: false, []);
            });
        var available = battle.Get<IDivisionsLendingOperation>().GetAvailableDivisionsToLend(Blue);

        new DivisionsToLendSelector(map.Object, troops.Object, battle.Get<IDiplomacyAmountChooser>())
            .SelectFrom(available, totalEmptySlots: 3, (_, _, _) => Assert.Fail("Divisions were chosen"), () => isCancelled = true);

        Assert.Equal([3], limits);
        Assert.True(isCancelled);
    }

    private static SmallBattlePlan Plan() => new SmallBattlePlan { SeaRoute = new(RedPort, GreenPort, [MiddleSea]) }
        .AtPeace().Allied(Red, Blue).Put(4, Infantry, RedBorder).Put(4, Infantry, BlueBorder);

    private static (int Red, int Blue) Borders(SmallBattle battle) => (battle.UnitsAt(RedBorder).Count, battle.UnitsAt(BlueBorder).Count);

    private static List<IPlayerArmyTroopsUnit> LentAt(SmallBattle battle, int provinceId) =>
        [.. battle.UnitsAt(provinceId).Where(unit => battle.Get<ILendedDivisionsController>().IsLended(unit.id))];

    /// <summary>Two divisions reach the least strength that is lent; the last draw is the three turns.</summary>
    private void Borrow(SmallBattle battle)
    {
        _plan.Dice.Then(Negotiator.Yes, 0, 0, 0, 3);
        Assert.Equal([true], battle.Perform(RequestDivisions, Blue));
    }
}

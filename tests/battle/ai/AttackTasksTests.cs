using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer; the Reds' border lies next to theirs.</summary>
public sealed class AttackTasksTests
{
    [Theory]
    [InlineData(8, 4, 0, 6)] // who isn't needed stays at home
    [InlineData(7, 4, 7, 0)] // they would throw it out again
    [InlineData(5, 4, 0, 0)] // below the lowest range
    [InlineData(0, 0, 0, 0)]
    public void Attacks_where_it_is_strong_enough(int army, int defenders, int avengers, int attackers)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 150:;100")
            .Put(army, Infantry, Place.BlueBorder).Put(defenders, Infantry, Place.RedBorder)
            .Put(avengers, Infantry, Place.RedCapital).Begin();

        Assert.Equal(attackers > 0 ? [$"Attack 4-3 x{attackers}"] : [], battle.PlayTurn());
    }

    /// <summary>The army behind them is as strong as the attackers.</summary>
    [Theory]
    [InlineData(4, 8)]
    [InlineData(5, 0)]
    public void Destroys_a_much_weaker_army_whoever_may_avenge_it(int defenders, int attackers)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 150:;100")
            .Put(8, Infantry, Place.BlueBorder).Put(defenders, Infantry, Place.RedBorder).Put(8, Infantry, Place.RedCapital).Begin();

        Assert.Equal(attackers > 0 ? [$"Attack 4-3 x{attackers}"] : [], battle.PlayTurn());
    }

    [Fact]
    public void Calls_in_neighbours_until_it_is_strong_enough_and_lets_the_strongest_move_in()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 300:;100").Give(Place.Marsh, Nation.Blue)
            .Put(7, Infantry, Place.BlueBorder).Put(6, Tanks, Place.Marsh).Put(5, Infantry, Place.RedBorder).Begin();

        var orders = battle.PlayTurn();

        Assert.Equal(["Attack 7-3 x6", "Support 4-3 x7"], orders);
        Assert.Equal(Nation.Blue, battle.Battle.GetProvinceOwnerId(Place.RedBorder));
    }

    [Fact]
    public void Wins_lost_home_provinces_back_before_all_others()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 100:;100").Give(Place.Marsh, Nation.Red)
            .Put(6, Infantry, Place.BlueBorder).Put(1, Infantry, Place.RedBorder).Put(1, Infantry, Place.BlueCapital).Begin();
        battle.Battle.OccupyProvince(Place.BlueCapital, battle.Reds);
        var garrison = battle.UnitsAt(Place.RedBorder);
        battle.Reds.army.MoveUnits(Place.RedBorder, Place.BlueCapital, garrison);

        Assert.Equal(["Attack 4-5 x2"], battle.PlayTurn());
    }

    [Theory]
    [InlineData(true, 6, true)]
    [InlineData(true, 7, false)]
    [InlineData(false, 6, false)]
    public void A_lost_home_city_is_won_back(bool isCity, int occupants, bool attacks)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "RetakeCities 100:;100")
            .Change(Place.BlueCapital, province => province with { key = isCity, capital = false })
            .Put(6, Infantry, Place.BlueBorder).Put(occupants, Infantry, Place.RedBorder).Begin();
        battle.Battle.OccupyProvince(Place.BlueCapital, battle.Reds);
        battle.Reds.army.MoveUnits(Place.RedBorder, Place.BlueCapital, battle.UnitsAt(Place.RedBorder));

        Assert.Equal(attacks ? ["Attack 4-5 x6"] : [], battle.PlayTurn());
    }

    /// <summary>The Reds need both provinces for some turns; the enemies behind them would stop any other attack.</summary>
    [Theory]
    [InlineData(true, 3, "Attack 4-3 x4")]
    [InlineData(true, 0, "Attack 4-3 x6")]
    [InlineData(false, 3, null)] // he has not reached the other one yet
    [InlineData(false, 0, null)]
    public void The_user_is_not_left_to_wait_for_his_victory(bool holdsAll, int defenders, string? order)
    {
        var goal = new Stub<ITaskInfo<OccupyProvincesParameters>>().With(nameof(ITaskInfo<>.parameters),
            new OccupyProvincesParameters([Place.RedBorder, Place.Marsh], isVictoryConditions: true, turns: 3));
        using var battle = new SmallBattlePlan { Config = new SmallBattleConfig { victoryGoal = goal.Object } }
            .WithTasks(Nation.Blue, "RetakeCities 100:;100", "OccupyEmpty 100:;0").Give(Place.Marsh, holdsAll ? Nation.Red : Nation.Green)
            .Put(6, Infantry, Place.BlueBorder).Put(defenders, Infantry, Place.RedBorder).Put(9, Infantry, Place.RedCapital).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    [Fact]
    public void Five_units_stay_in_what_the_user_must_take()
    {
        var goal = new Stub<ITaskInfo<CaptureProvincesTaskParameters>>().With(nameof(ITaskInfo<>.parameters),
            new CaptureProvincesTaskParameters([Place.BlueBorder], shouldBeOwned: true));
        using var battle = new SmallBattlePlan { Config = new SmallBattleConfig { victoryGoal = goal.Object } }
            .WithTasks(Nation.Blue, "Attack 100:;100").Put(9, Infantry, Place.BlueBorder).Put(4, Infantry, Place.RedBorder).Begin();

        Assert.Equal(["Attack 4-3 x4"], battle.PlayTurn());
    }

    /// <summary>The user could never enter them again.</summary>
    [Theory]
    [InlineData(CountriesRelations.Neutral, Nation.Red, "Attack 8-4 x2")]
    [InlineData(CountriesRelations.Ally, Nation.Red, null)]
    [InlineData(CountriesRelations.Ally, Nation.Blue, "Attack 8-4 x2")] // it is too far away from him
    public void The_users_allies_leave_the_provinces_of_his_mission_to_him(CountriesRelations relationToUser, int between, string? order)
    {
        var goal = new Stub<ITaskInfo<CaptureProvincesTaskParameters>>().With(nameof(ITaskInfo<>.parameters),
            new CaptureProvincesTaskParameters([Place.BlueBorder], shouldBeOwned: true));
        using var battle = new SmallBattlePlan { Config = new SmallBattleConfig { victoryGoal = goal.Object } }
            .WithTasks(Nation.Green, "Attack 100:;100").AtWar(Nation.Green, Nation.Blue).Give(Place.RedBorder, between)
            .Put(12, Infantry, Place.GreenCapital).Put(1, Infantry, Place.BlueBorder).Begin();
        battle.Change(Nation.Red, Nation.Green, relationToUser);

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    [Fact]
    public void The_users_allies_also_leave_the_province_of_his_special_task_to_him()
    {
        var task = new Stub<IActiveSpecialTaskController>()
            .With(nameof(IActiveSpecialTaskController.activeTaskProvinces), new[] { Place.BlueBorder });
        var plan = new SmallBattlePlan().WithTasks(Nation.Green, "Attack 100:;100").AtWar(Nation.Green, Nation.Blue)
            .Put(12, Infantry, Place.GreenCapital).Put(1, Infantry, Place.BlueBorder);
        plan.Installers.Add(new Bindings(container => container.BindInstance(task.Object)));
        using var battle = plan.Begin();
        battle.Change(Nation.Red, Nation.Green, CountriesRelations.Ally);

        Assert.Empty(battle.PlayTurn());
    }

    [Fact]
    public void Leaves_artillery_at_home_with_a_guard_and_hunts_the_enemys()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "PreyAttack 100:;100")
            .Put(3, Infantry, Place.BlueBorder).Put(2, FieldArtillery, Place.BlueBorder)
            .Put(1, Infantry, Place.RedBorder).Put(1, RocketArtillery, Place.RedBorder).Begin();

        Assert.Equal(["Attack 4-3 x2"], battle.PlayTurn());
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(4, 4)]
    [InlineData(9, 0)]
    public void Walks_into_an_empty_province_with_as_many_as_can_hold_it(int enemiesBehind, int walkers)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "OccupyEmpty 100:;100")
            .Put(6, Infantry, Place.BlueBorder).Put(enemiesBehind, Infantry, Place.RedCapital).Begin();

        Assert.Equal(walkers > 0 ? [$"Attack 4-3 x{walkers}"] : [], battle.PlayTurn());
    }

    [Fact]
    public void One_army_walks_into_all_empty_provinces_around_it()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "OccupyEmpty 100:;100").AtWar(Nation.Blue, Nation.Green)
            .Put(7, Infantry, Place.BlueBorder).Begin();

        Assert.Equal(["Attack 4-3 x2", "Attack 4-8 x4"], battle.PlayTurn().Order());
    }

    [Fact]
    public void Strikes_back_only_where_it_was_attacked()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "CounterAttack 10:;100")
            .Put(9, Infantry, Place.BlueBorder).Put(6, Infantry, Place.RedBorder).Begin();
        Assert.Empty(battle.PlayTurn());

        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder, [battle.UnitsAt(Place.RedBorder)[0]]);
        battle.Apply();

        Assert.Equal(["Attack 4-3 x7"], battle.PlayTurn());
    }

    /// <summary>The Marsh lies beside the enemy too, but nobody has attacked it.</summary>
    [Fact]
    public void Those_who_have_no_victim_of_their_own_support_the_others()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "CounterAttack 200:;100").Give(Place.Marsh, Nation.Blue)
            .Put(9, Infantry, Place.BlueBorder).Put(6, Infantry, Place.Marsh).Put(6, Infantry, Place.RedBorder).Begin();
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder, [battle.UnitsAt(Place.RedBorder)[0]]);
        battle.Apply();

        Assert.Equal(["Attack 4-3 x9", "Support 7-3 x6"], battle.PlayTurn());
    }

    [Theory]
    [InlineData(false, "Attack 4-8 x2")]
    [InlineData(true, "Attack 4-3 x2")]
    public void Heads_for_cities_first(bool key, string first)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 100:;100").AtWar(Nation.Blue, Nation.Green)
            .Change(Place.GreenCapital, province => province with { capital = false, key = !key })
            .Change(Place.RedBorder, province => province with { key = key })
            .Put(6, Infantry, Place.BlueBorder).Put(1, Infantry, Place.RedBorder).Put(1, Infantry, Place.GreenCapital).Begin();

        Assert.Equal(first, battle.PlayTurn()[0]);
    }

    /// <summary>The Reds behind the border and the Greens beside it are both enemies; the attack goes to the Reds.</summary>
    [Theory]
    [InlineData(false, 0, 6)] // nobody could take the base meanwhile
    [InlineData(false, 1, 5)]
    [InlineData(false, 8, 3)]
    [InlineData(true, 1, 4)]
    [InlineData(true, 0, 4)] // the front may move on and leave the city behind
    public void Leaves_a_guard_where_another_enemy_could_walk_in(bool key, int greens, int attackers)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "PreyAttack 50:;100").AtWar(Nation.Blue, Nation.Green)
            .Change(Place.BlueBorder, province => province with { key = key }).Put(6, Infantry, Place.BlueBorder)
            .Put(4, Infantry, Place.RedBorder).Put(1, FieldArtillery, Place.RedBorder).Put(greens, Infantry, Place.GreenCapital).Begin();

        Assert.Equal([$"Attack 4-3 x{attackers}"], battle.PlayTurn());
    }

    [Fact]
    public void Eight_units_never_leave_the_capital()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 1:;100", "CloseGaps 1:9000,9000:;100,100", "Rest 0")
            .Give(Place.BlueBorder, Nation.Red).Put(1, Infantry, Place.BlueBorder)
            .Put(9, Infantry, Place.BlueCapital).Put(1, Tanks, Place.BlueCapital).Begin();

        Assert.Equal(["Attack 5-4 x2"], battle.PlayTurn());
    }

    /// <summary>The Greens could throw them out again, and take the border behind them.</summary>
    [Theory]
    [InlineData(0, new[] { "Attack 4-3 x2" })]
    [InlineData(1, new string[0])]
    public void Nothing_keeps_an_army_from_the_way_to_an_open_capital(int defendersOfTheCapital, string[] orders)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "OccupyEmpty 100:;100").AtWar(Nation.Blue, Nation.Green)
            .Put(defendersOfTheCapital, Infantry, Place.RedCapital).Put(12, Infantry, Place.RedPort)
            .Put(12, Infantry, Place.GreenCapital).Put(12, Infantry, Place.Marsh).Give(Place.Marsh, Nation.Red)
            .Put(2, Infantry, Place.BlueBorder).Begin();

        Assert.Equal(orders, battle.PlayTurn());
    }

    /// <summary>So that an island's army can cross the sea to an enemy who couldn't take the capital anyway.</summary>
    [Theory]
    [InlineData(4, new[] { "Attack 5-4 x5" })]
    [InlineData(5, new[] { "Attack 5-4 x1" })]
    public void Half_of_the_capitals_guard_may_attack_a_small_army(int defenders, string[] orders)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 1:;100")
            .Give(Place.BlueBorder, Nation.Red).Put(defenders, Infantry, Place.BlueBorder).Put(9, Infantry, Place.BlueCapital).Begin();

        Assert.Equal(orders, battle.PlayTurn());
    }

    /// <summary>At 30 % of the enemies behind it, with no luck at all.</summary>
    [Theory]
    [InlineData(Nation.Blue, new[] { "Attack 4-3 x3" })]
    [InlineData(Nation.Red, new string[0])]
    public void A_lost_home_province_that_stands_empty_is_always_taken_back(int home, string[] orders)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "OccupyEmpty 20:;0").Give(Place.RedBorder, home)
            .Put(3, Infantry, Place.BlueBorder).Put(10, Infantry, Place.RedCapital).Begin();
        battle.Battle.OccupyProvince(Place.RedBorder, battle.Reds);

        Assert.Equal(orders, battle.PlayTurn());
    }
}

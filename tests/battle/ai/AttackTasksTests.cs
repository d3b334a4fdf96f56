using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer; the Reds' border lies next to theirs.</summary>
public sealed class AttackTasksTests
{
    [Theory]
    [InlineData(8, 4, 0, 5)] // who isn't needed stays at home
    [InlineData(8, 4, 12, 5)] // whoever may avenge them
    [InlineData(5, 4, 0, 5)] // a small lead before the fight is a large one after it
    [InlineData(4, 4, 0, 0)] // below the lowest range
    [InlineData(0, 0, 0, 0)]
    public void Attacks_where_it_is_strong_enough(int army, int defenders, int avengers, int attackers)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 150:;100")
            .Put(army, Infantry, Place.BlueBorder).Put(defenders, Infantry, Place.RedBorder)
            .Put(avengers, Infantry, Place.RedCapital).Begin();

        Assert.Equal(attackers > 0 ? [$"Attack 4-3 x{attackers}"] : [], battle.PlayTurn());
    }

    [Theory]
    [InlineData(5, false, 5)] // as many as those who could throw them out again
    [InlineData(9, false, 0)]
    [InlineData(9, true, 3)] // a city is worth their loss
    public void Takes_what_it_can_hold(int avengers, bool isCity, int attackers)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 150:;100&100")
            .Change(Place.RedBorder, province => province with { key = isCity })
            .Put(8, Infantry, Place.BlueBorder).Put(2, Infantry, Place.RedBorder).Put(avengers, Infantry, Place.RedCapital).Begin();

        Assert.Equal(attackers > 0 ? [$"Attack 4-3 x{attackers}"] : [], battle.PlayTurn());
    }

    [Fact]
    public void Calls_in_neighbours_until_it_is_strong_enough_and_lets_the_strongest_move_in()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 400:;100").Give(Place.Marsh, Nation.Blue)
            .Put(10, Infantry, Place.BlueBorder).Put(6, Tanks, Place.Marsh).Put(12, Infantry, Place.RedBorder).Begin();

        var orders = battle.PlayTurn();

        Assert.Equal(["Attack 7-3 x5", "Support 4-3 x8"], orders);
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

    /// <summary>One of the six keeps the border.</summary>
    [Theory]
    [InlineData(4, new[] { "Attack 4-5 x5" })]
    [InlineData(5, new string[0])]
    public void Any_lost_home_province_is_won_back(int occupants, string[] orders)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Retake 100:;100")
            .Change(Place.BlueCapital, province => province with { key = false, capital = false })
            .Put(6, Infantry, Place.BlueBorder).Put(occupants, Infantry, Place.RedBorder).Begin();
        battle.Battle.OccupyProvince(Place.BlueCapital, battle.Reds);
        battle.Reds.army.MoveUnits(Place.RedBorder, Place.BlueCapital, battle.UnitsAt(Place.RedBorder));

        Assert.Equal(orders, battle.PlayTurn());
    }

    /// <summary>The army behind the border would stop any other walk into it.</summary>
    [Theory]
    [InlineData("hold", 3, "Attack 4-3 x4")]
    [InlineData("hold", 0, "Attack 4-3 x6")]
    [InlineData("not lose", 3, "Attack 4-3 x4")]
    [InlineData("not lose", 0, "Attack 4-3 x6")]
    [InlineData("forget", 3, null)]
    [InlineData("forget", 0, null)]
    public void What_decides_the_users_mission_is_taken_from_him(string task, int defenders, string? order)
    {
        var config = task switch
        {
            "hold" => new SmallBattleConfig
            {
                victoryGoal = ComputerBattle.Goal(new OccupyProvincesParameters([Place.RedBorder], isVictoryConditions: true, turns: 3)),
            },
            "not lose" => new SmallBattleConfig
            {
                defeatGoal = ComputerBattle.Goal(new CaptureProvincesTaskParameters([Place.RedBorder], shouldBeOwned: false)),
            },
            _ => new SmallBattleConfig(),
        };
        using var battle = new SmallBattlePlan { Config = config }.WithTasks(Nation.Blue, "Retake 100:;100", "OccupyEmpty 100:;0")
            .Put(6, Infantry, Place.BlueBorder).Put(defenders, Infantry, Place.RedBorder).Put(9, Infantry, Place.RedCapital).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    /// <summary>The user could never enter them again.</summary>
    [Theory]
    [InlineData(CountriesRelations.Neutral, Nation.Red, "Attack 8-4 x2")]
    [InlineData(CountriesRelations.Ally, Nation.Red, null)]
    [InlineData(CountriesRelations.Ally, Nation.Blue, "Attack 8-4 x2")] // it is too far away from him
    public void The_users_allies_leave_the_provinces_of_his_mission_to_him(CountriesRelations relationToUser, int between, string? order)
    {
        using var battle = new SmallBattlePlan { Config = ComputerBattle.MissionToTake(Place.BlueBorder) }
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
    public void Leaves_artillery_at_home_and_hunts_the_enemys()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "PreyAttack 100:;100")
            .Put(2, Infantry, Place.BlueBorder).Put(2, FieldArtillery, Place.BlueBorder)
            .Put(1, Infantry, Place.RedBorder).Put(1, RocketArtillery, Place.RedBorder).Begin();

        Assert.Equal(["Attack 4-3 x2"], battle.PlayTurn());
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(3, 4)]
    [InlineData(7, 0)]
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

        Assert.Equal(["Attack 4-3 x2", "Attack 4-8 x2"], battle.PlayTurn().Order());
    }

    [Fact]
    public void Strikes_back_only_where_it_was_attacked()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "CounterAttack 10:;100")
            .Put(9, Infantry, Place.BlueBorder).Put(6, Infantry, Place.RedBorder).Begin();
        Assert.Empty(battle.PlayTurn());

        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder, [battle.UnitsAt(Place.RedBorder)[0]]);
        battle.Apply();

        Assert.Equal(["Attack 4-3 x6"], battle.PlayTurn());
    }

    /// <summary>The Marsh lies beside the enemy too, but nobody has attacked it.</summary>
    [Fact]
    public void Those_who_have_no_victim_of_their_own_support_the_others()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "CounterAttack 200:;100").Give(Place.Marsh, Nation.Blue)
            .Put(9, Infantry, Place.BlueBorder).Put(6, Infantry, Place.Marsh).Put(11, Infantry, Place.RedBorder).Begin();
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder, [battle.UnitsAt(Place.RedBorder)[0]]);
        battle.Apply();

        Assert.Equal(["Attack 4-3 x9", "Support 7-3 x4"], battle.PlayTurn());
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

    /// <summary>The Blues attack the Reds with all that they can spare of twelve. The Greens beside them may be enemies too.</summary>
    [Theory]
    [InlineData("village", null, 0)] // nobody could take it meanwhile
    [InlineData("village", 0, 1)]
    [InlineData("village", 2, 1)]
    [InlineData("village", 3, 3)] // an army would make short work of one
    [InlineData("city", null, 1)] // the front may move on and leave it behind
    [InlineData("city", 0, 2)]
    [InlineData("city", 3, 3)]
    [InlineData("the user's goal", null, 1)]
    [InlineData("the user's goal", 0, 2)]
    [InlineData("the user's goal", 3, 6)]
    [InlineData("capital", null, 3)]
    [InlineData("capital", 0, 3)]
    [InlineData("capital", 3, 6)]
    public void Leaves_a_guard_behind_an_attack(string place, int? greens, int guard)
    {
        var usersGoal = place == "the user's goal" ? Place.BlueBorder : Place.RedPort;
        var plan = new SmallBattlePlan { Config = ComputerBattle.MissionToTake(usersGoal) };
        using var battle = (greens == null ? plan : plan.AtWar(Nation.Blue, Nation.Green))
            .WithTasks(Nation.Blue, "PreyAttack 1:9000,9000:;100,100")
            .Change(Place.BlueBorder, province => province with { key = place == "city", capital = place == "capital" })
            .Put(12, Infantry, Place.BlueBorder).Put(1, Infantry, Place.RedBorder).Put(1, FieldArtillery, Place.RedBorder)
            .Put(greens ?? 0, Infantry, Place.GreenCapital).Begin();

        Assert.Equal([$"Attack 4-3 x{12 - guard}"], battle.PlayTurn());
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

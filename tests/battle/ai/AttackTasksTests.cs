using MapRoom.Tests.Kit;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer; the Reds' border lies next to theirs.</summary>
public sealed class AttackTasksTests
{
    /// <summary>Artillery neither goes along nor counts.</summary>
    [Theory]
    [InlineData(8, 4, 6)] // who isn't needed stays at home
    [InlineData(6, 4, 6)]
    [InlineData(5, 4, 0)]
    [InlineData(8, 0, 0)]
    public void Attacks_where_it_is_strong_enough(int army, int defenders, int attackers)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 150:;100")
            .Put(army, Infantry, Place.BlueBorder).Put(4, FieldArtillery, Place.BlueBorder)
            .Put(defenders, Infantry, Place.RedBorder).Begin();

        Assert.Equal(attackers > 0 ? [$"Attack 4-3 x{attackers}"] : [], battle.PlayTurn());
    }

    /// <summary>Only twelve can move in, and the strongest do.</summary>
    [Theory]
    [InlineData(5, new[] { "Attack 7-3 x4" })]
    [InlineData(8, new[] { "Attack 7-3 x5", "Attack 4-3 x3" })]
    [InlineData(12, new[] { "Attack 7-3 x5", "Support 4-3 x10" })]
    public void Calls_in_its_neighbours_until_it_is_strong_enough(int defenders, string[] orders)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 180:;100").Give(Place.Marsh, Nation.Blue)
            .Put(10, Infantry, Place.BlueBorder).Put(6, Tanks, Place.Marsh).Put(defenders, Infantry, Place.RedBorder).Begin();

        Assert.Equal(orders, battle.PlayTurn());
        Assert.Equal(Nation.Blue, battle.OwnerOf(Place.RedBorder));
    }

    /// <summary>The Blues attack the Reds with all that they can spare of twelve. The Greens beside them may be enemies too.</summary>
    [Theory]
    [InlineData("village", null, 0)] // nobody could take it meanwhile
    [InlineData("village", 0, 1)]
    [InlineData("village", 3, 2)] // an army would make short work of one
    [InlineData("city", null, 1)] // the front may move on and leave it behind
    [InlineData("the user's goal", null, 6)]
    [InlineData("capital", null, 6)]
    public void Leaves_a_guard_behind_an_attack(string place, int? greens, int guard)
    {
        var usersGoal = place == "the user's goal" ? Place.BlueBorder : Place.Marsh;
        var plan = new SmallBattlePlan { Config = ComputerBattle.MissionToTake(usersGoal) };
        using var battle = (greens == null ? plan : plan.AtWar(Nation.Blue, Nation.Green))
            .WithTasks(Nation.Blue, "PreyAttack 1:9000,9000:;100,100")
            .Change(Place.BlueBorder, province => province with { key = place == "city", capital = place == "capital" })
            .Put(12, Infantry, Place.BlueBorder).Put(1, Infantry, Place.RedBorder).Put(1, FieldArtillery, Place.RedBorder)
            .Put(greens ?? 0, Infantry, Place.GreenCapital).Begin();

        Assert.Equal([$"Attack 4-3 x{12 - guard}"], battle.PlayTurn());
    }

    [Fact]
    public void Wins_lost_home_provinces_back_before_all_others()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "Attack 200:;100").Give(Place.Marsh, Nation.Red)
            .Put(6, Infantry, Place.BlueBorder).Put(1, Infantry, Place.RedBorder).Put(1, Infantry, Place.RedCapital).Begin();
        battle.Battle.OccupyProvince(Place.BlueCapital, battle.Reds);
        battle.Reds.army.MoveUnits(Place.RedCapital, Place.BlueCapital, battle.UnitsAt(Place.RedCapital));

        Assert.Equal(["Attack 4-5 x2"], battle.PlayTurn());
    }

    /// <summary>The user could never enter them again.</summary>
    [Theory]
    [InlineData(CountriesRelations.Neutral, Nation.Red, "Attack 8-4 x2")]
    [InlineData(CountriesRelations.Ally, Nation.Red, null)]
    [InlineData(CountriesRelations.Ally, Nation.Blue, "Attack 8-4 x2")] // it is too far away from him
    public void The_users_allies_leave_the_provinces_of_his_mission_to_him(CountriesRelations relationToUser, int between, string? order)
    {
        using var battle = new SmallBattlePlan { Config = ComputerBattle.MissionToTake(Place.BlueBorder) }
            .WithTasks(Nation.Green, "Attack 200:;100").AtWar(Nation.Green, Nation.Blue).Give(Place.RedBorder, between)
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

    [Theory]
    [InlineData(Fighter, "Attack 4-3 x2")]
    [InlineData(RocketArtillery, "Attack 4-3 x2")]
    [InlineData(Tanks, null)]
    public void Hunts_aircraft_and_artillery(TroopsUnitType prey, string? order)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "PreyAttack 200:;100")
            .Put(9, Infantry, Place.BlueBorder).Put(1, Infantry, Place.RedBorder).Put(1, prey, Place.RedBorder).Begin();

        Assert.Equal(order, battle.PlayTurn().SingleOrDefault());
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    [InlineData(7, 0)]
    public void Walks_into_an_empty_province_with_as_many_as_can_hold_it(int enemiesBehind, int walkers)
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "OccupyEmpty 100:;100")
            .Put(6, Infantry, Place.BlueBorder).Put(enemiesBehind, Infantry, Place.RedCapital).Begin();

        Assert.Equal(walkers > 0 ? [$"Attack 4-3 x{walkers}"] : [], battle.PlayTurn());
    }

    [Fact]
    public void Strikes_back_only_where_it_was_attacked()
    {
        using var battle = new SmallBattlePlan().WithTasks(Nation.Blue, "CounterAttack 100:;100")
            .Put(9, Infantry, Place.BlueBorder).Put(6, Infantry, Place.RedBorder).Begin();
        Assert.Empty(battle.PlayTurn());

        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder, [battle.UnitsAt(Place.RedBorder)[0]]);
        battle.Apply();

        Assert.Equal(["Attack 4-3 x5"], battle.PlayTurn());
    }
}

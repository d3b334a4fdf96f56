using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class PlayerTests
{
    [Theory]
    [InlineData(-5f, 0f, "changed destroyed")]
    [InlineData(0f, 0f, "changed destroyed")]
    [InlineData(42f, 42f, "changed")]
    [InlineData(150f, 100f, "changed")]
    public void Readiness_stays_in_its_bounds_and_is_always_reported(float set, float expected, string events)
    {
        using var battle = new SmallBattlePlan().Begin();
        var log = new List<string>();
        battle.Reds.OnReadinessChanged += () => log.Add("changed");
        battle.Reds.OnDestroyedByFatigue += _ => log.Add("destroyed");

        battle.Reds.readiness = set;

        Assert.Equal(expected, battle.Reds.readiness);
        Assert.Equal(events, string.Join(' ', log));
    }

    [Fact]
    public void Players_stand_in_the_order_of_their_turns()
    {
        using var battle = new SmallBattlePlan().Begin();
        var players = battle.Get<IPlayersRepository>();

        Assert.Equal((3, 4), (players.playersTotal, players.playersTotalWithGuerrilla));
        Assert.Equal([Nation.Red, Nation.Blue, Nation.Green, Nation.Guerrillas],
            Enumerable.Range(0, 4).Select(index => players.GetPlayerAt(index).country.id));
        Assert.Null(players.GetPlayerByCountryId(Nation.Neutral));
        Assert.Null(players.GetPlayerByCountryId(-1));
    }

    [Fact]
    public void Key_provinces_count_while_their_first_owner_holds_them()
    {
        using var battle = new SmallBattlePlan().Begin();

        Assert.Equal([Place.RedCapital], battle.Reds.GetAllProvinces("key"));
        battle.Battle.OccupyProvince(Place.BlueCapital, battle.Reds);
        Assert.Equal(1, battle.Reds.GetProvincesCount("key"));
        battle.Battle.OccupyProvince(Place.BlueCapital, battle.Blues);
        Assert.Equal(1, battle.Blues.GetProvincesCount("key"));
        Assert.Equal(-1, battle.Blues.GetProvinceAt(battle.Blues.provincesTotal));
    }

    [Fact]
    public void A_scenario_finds_its_starting_resources_whatever_its_letters()
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/initial_income"] = new MissionsInitialIncomeParameters([new("sMALL", [new(Nation.Blue, 70)])]);
        using var battle = plan.Begin();

        Assert.Equal((0, 70), (battle.Reds.availableResources, battle.Blues.availableResources));
    }
}

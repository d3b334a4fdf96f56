using MapRoom.Tests.Kit;
using static MapRoom.World.ReinforcementsType;
using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Tests.Battle;

/// <summary>The Blues are the computer. Their capital is their base; they have no dock unless a test gives them one.</summary>
public sealed class PurchaseTasksTests
{
    private const int Income = 30;

    private static readonly ReinforcementsSettings[] Offers =
    [
        new("rifles", LandTroops, Infantry, unitsAmount: 2, hirePrice: 100),
        new("tanks", LandTroops, Tanks, unitsAmount: 1, hirePrice: 400),
        new("planes", AirTroops, Fighter, unitsAmount: 1, hirePrice: 50),
        new("ship", NavyTroops, Destroyer, unitsAmount: 1, hirePrice: 70),
        new("raid", LandingTroops, Infantry, unitsAmount: 2, hirePrice: 200),
        new("invasion", LandingTroops, Infantry, unitsAmount: 4, hirePrice: 500),
    ];

    [Theory]
    [InlineData(2, 1000, "tanks", 400)]
    [InlineData(0, 1000, "tanks", 400)]
    [InlineData(1, 1000, "tanks rifles planes", 550)] // a turn of bulk purchases
    [InlineData(2, 399, "rifles", 100)]
    [InlineData(1, 450, "tanks planes", 450)]
    [InlineData(1, 49, "", 0)]
    public void Buys_the_first_that_it_can_and_in_some_turns_everything(int period, int money, string bought, int paid)
    {
        using var battle = Shop(period, "R:unknown", "R:ship", "R:raid", "R:tanks", "R:rifles", "R:planes").Begin();
        battle.Blues.availableResources = money;

        Assert.Equal(bought, Buy(battle));
        Assert.Equal(money - paid + Income, battle.Blues.availableResources);
    }

    [Fact]
    public void Bought_units_arrive_at_the_base_and_at_the_dock_and_their_offers_cool_down()
    {
        using var battle = Shop(period: 1, "R:rifles", "R:ship").Change(Place.BluePort, port => port with { dock = true }).Begin();
        battle.Blues.availableResources = 1000;

        Assert.Equal(["rifles ship", ""], [Buy(battle), Buy(battle)]);
        Assert.Equal([Infantry, Infantry], battle.UnitsAt(Place.BlueCapital).Select(unit => unit.type));
        Assert.Equal(Destroyer, Assert.Single(battle.UnitsAt(Place.EastSea)).type);
    }

    /// <summary>The Greens' land lies between the Blues' and the Reds'.</summary>
    [Theory]
    [InlineData(true, "planes")]
    [InlineData(false, "rifles planes")]
    public void Buys_no_troops_that_could_not_march_to_the_war(bool isAtWar, string bought)
    {
        var plan = Shop(period: 1, "R:rifles", "R:planes").Give(Place.BlueBorder, Nation.Green).Give(Place.RedPort, Nation.Green);
        using var battle = (isAtWar ? plan : plan.AtPeace()).Begin();
        battle.Blues.availableResources = 1000;

        Assert.Equal(bought, Buy(battle));
    }

    [Theory]
    [InlineData(9, "rifles tanks planes")]
    [InlineData(10, "rifles planes")] // the rifles will take the last two places
    [InlineData(11, "tanks planes")]
    [InlineData(12, "planes")]
    public void Buys_only_what_its_bases_have_room_for(int garrison, string bought)
    {
        using var battle = Shop(period: 1, "R:rifles", "R:tanks", "R:planes").Put(garrison, Infantry, Place.BlueCapital).Begin();
        battle.Blues.availableResources = 1000;

        Assert.Equal(bought, Buy(battle));
    }

    [Fact]
    public void A_group_gives_one_member_that_is_not_blocked()
    {
        using var battle = Shop(period: 1, "[R:rifles,R:tanks,R:planes]").Begin();
        battle.Blues.availableResources = 1000;
        battle.Get<IAiReinforcementsProvider>().GetReinforcementsBy("tanks", Nation.Blue)!.blockedCount = 1;

        Assert.Equal(["", "planes", "rifles"], new[] { Buy(battle), Buy(battle), Buy(battle) }.Order());
    }

    /// <summary>The Blues can research one thing at a time.</summary>
    [Fact]
    public void Research_takes_the_first_technology_that_is_open_and_within_its_means()
    {
        var plan = Shop(period: 1, "S:Economy", "S:Economy");
        TechnologyParameters[] techs =
            [Technology(0, price: 900), Technology(1, price: 10, needs: 0), Technology(2, price: 60), Technology(3, price: 20)];
        plan.Assets["configs/science"] = new ScienceConfig([new(TroopsSetType.None, [new(ScienceTreeType.Economy, techs)])]);
        using var battle = plan.Begin();
        battle.Blues.availableResources = 100;

        battle.PlayTurn();

        var tree = battle.Get<IScienceRepository>().GetScienceFor(Nation.Blue).GetScienceTree(ScienceTreeType.Economy);
        Assert.Equal(2, Assert.Single(tree.allTechs, tech => tech.state == TreeElementState.InProgress).index);
        Assert.Equal(100 - 60 + Income, battle.Blues.availableResources);
    }

    /// <summary>A landing needs 150 % against a key province and 300 % against another.</summary>
    [Theory]
    [InlineData(true, 2, 0, 500, 4)] // the largest that it can pay
    [InlineData(true, 1, 0, 499, 2)]
    [InlineData(true, 2, 0, 499, 0)]
    [InlineData(true, 0, 0, 199, 0)]
    [InlineData(false, 2, 1, 500, 0)]
    [InlineData(false, 1, 1, 500, 4)]
    [InlineData(false, 0, 1, 200, 2)] // guns alone defend nothing
    [InlineData(false, 1, 0, 500, 0)] // nothing worth it
    public void Lands_where_that_pays_and_the_force_is_strong_enough(bool key, int defenders, int guns, int money, int landed)
    {
        using var battle = WithOffers("Landing 150:;100&300:;100").Change(Place.RedBorder, province => province with { key = key })
            .Put(defenders, Infantry, Place.RedBorder).Put(guns, FieldArtillery, Place.RedBorder).Begin();
        battle.Blues.availableResources = money;

        Assert.Equal(landed > 0 ? [$"Attack -1-3 x{landed}"] : [], battle.PlayTurn());

        var offer = battle.Get<IReinforcementsRepository>().GetReinforcementsFor(Nation.Blue)!
            .SingleOrDefault(offer => offer.turnsTillUnlock > 0);
        Assert.Equal(landed, offer?.unitsTotal ?? 0);
        Assert.Equal(landed > 0 ? Nation.Blue : Nation.Red, battle.OwnerOf(Place.RedBorder));
        var income = battle.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(battle.Blues);
        Assert.Equal(money - (offer?.hirePrice ?? 0) + income, battle.Blues.availableResources);
    }

    [Fact]
    public void Does_not_land_where_the_army_cannot_follow()
    {
        using var battle = WithOffers("Landing 1:;100&1:;100").Fleet(1, Nation.Blue, Place.MiddleSea)
            .Give(Place.Marsh, Nation.Red).Change(Place.Marsh, province => province with { key = true }).Begin();
        battle.Blues.availableResources = 1000;

        Assert.Empty(battle.PlayTurn());
    }

    private static SmallBattlePlan WithOffers(string task)
    {
        var plan = new SmallBattlePlan().WithTasks(Nation.Blue, task)
            .Change(Place.BlueCapital, capital => capital with { strategical = true });
        var scenario = plan.Config.selectedScenarioId.ToLowerInvariant();
        plan.Assets["configs/reinforcements"] = new ReinforcementsParameters(
            Offers, [new(scenario, Nation.Blue, [.. Offers.Select(offer => offer.reinforcementsId)])]);
        return plan;
    }

    private static SmallBattlePlan Shop(int period, params string[] list)
    {
        var plan = WithOffers($"Payment {period}");
        plan.Assets["configs/ai_paid_entities"] =
            new AiPlayersPaidEntitiesParameters([new(plan.Config.selectedScenarioId, [new(Nation.Blue, list)])]);
        return plan;
    }

    /// <summary>Plays a turn and tells which offers the Blues have paid for.</summary>
    private static string Buy(SmallBattle battle)
    {
        var bought = new List<string>();
        battle.Get<IAiPlayersPaidEntitiesRepository>().OnReinforcementsPaid += (offer, buyer) =>
            bought.Add(buyer == Nation.Blue ? offer : "?");
        battle.PlayTurn();
        return string.Join(' ', bought);
    }

    private static TechnologyParameters Technology(int index, int price, params int[] needs) => new(
        index, TechnologyType.IncreaseResourcesIncome, "", "", "", "", "{}", index, 0, needs,
        isAllBlocking: true, price, duration: 3, isAdditional: false);
}

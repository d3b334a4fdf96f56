using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>The real missions that are won by research, reinforcements or diplomacy.</summary>
[Collection("Screens")]
public sealed class HomeFrontMissionsTests
{
    private const int SovietUnion = 15, GermanysAlly = 18;

    [Fact]
    public void A_player_who_buys_tanks_and_researches_what_he_can_afford_wins_in_time()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", SovietUnion, missionIndex: 2));
        game.WaitForBattle();
        var tracker = game.Get<IEndGameTracker>();
        while (!tracker.userWonBattle && !tracker.userFailedBattle)
        {
            if (tracker.victoryGoalCounterType == "HireReinforcementsTanks")
                BuyTanks(game);
            StartCheapestResearch(game);
            game.LetOthersMove();
            if (!tracker.userWonBattle && !tracker.userFailedBattle)
                game.WaitUntil(game.HurryOn, "the player can move");
        }

        Assert.True(tracker.userWonBattle, tracker.victoryGoalDescription);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Leaving_the_alliance_reaches_that_goal_whichever_ally_is_chosen(int ally)
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1944", GermanysAlly, missionIndex: 1));
        game.WaitForBattle();
        game.Get<IDiplomacyController>().Show();
        game.WaitForWindow("DiplomacyWidget");
        game.Click("DiplomacyWidget/tabs1");
        if (ally > 0)
            game.Click($"DiplomacyWidget/countries/{ally}");
        Assert.Equal(ally == 0, game.TextOf("DiplomacyWidget/selectedName") == "Germany");

        var row = Enumerable.Range(0, 5).Select(index => $"DiplomacyWidget/actions/{index}")
            .First(path => game.TextOf(path).StartsWith("Leave", StringComparison.OrdinalIgnoreCase));
        var tracker = game.Get<IEndGameTracker>();
        Assert.Equal(nameof(TaskType.DiplomacyAction), tracker.victoryGoalCounterType);
        game.Click(row);

        game.WaitUntil(() => tracker.victoryGoalCounterType != nameof(TaskType.DiplomacyAction), "the next goal is counted");
        Assert.False(tracker.userWonBattle);
    }

    [Theory]
    [InlineData(Germany, 2)]
    [InlineData(17, 2)]
    [InlineData(6, 1)]
    public void A_mission_for_a_truce_begins_at_war_with_that_country(int country, int mission)
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1944", country, mission));
        game.WaitForBattle();

        var goal = game.Get<IBattleConfig>().task.victoryGoal.CreateBattleTask(game.Get<ITasksFactory>());
        Assert.Equal(("DiplomacyAction", true), (goal.counterType, goal.CheckForFeasibility()));
    }

    private static void BuyTanks(TestedGame game)
    {
        var user = game.Get<IPlayer>();
        var offers = game.Get<IReinforcementsRepository>();
        var offer = offers.GetReinforcementsFor(SovietUnion)!.FirstOrDefault(offer =>
            offer is { unitsType: TroopsUnitType.Tanks, type: ReinforcementsType.LandTroops, turnsTillUnlock: 0, blockedCount: 0 }
            && offer.hirePrice <= user.availableResources);
        if (offer == null)
            return;
        user.availableResources -= offer.hirePrice;
        offers.LockReinforcement(SovietUnion, offer.id);
        game.Get<IReinforcementsQueue>()
            .Enqueue(offer.type, SovietUnion, offer.unitsType, offer.unitsTotal, user.GetAllProvinces("key")[0]);
    }

    private static void StartCheapestResearch(TestedGame game)
    {
        var science = game.Get<IScienceRepository>().GetScienceFor(SovietUnion);
        var model = game.Get<IBattleScienceModel>();
        var cheapest = science.availableTreesTypes.SelectMany(tree => science.GetScienceTree(tree).allTechs)
            .Where(tech => model.GetTechnologyDetailedInfo(tech.scienceTree, tech.index).canBeStarted).MinBy(tech => tech.price);
        if (cheapest != null)
            model.StartResearch(cheapest.scienceTree, cheapest.index);
    }
}

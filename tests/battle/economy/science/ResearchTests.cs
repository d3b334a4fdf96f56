using MapRoom.Tests.Kit;
using static MapRoom.World.ScienceTreeType;
using static MapRoom.Tests.Kit.SmallScience;

namespace MapRoom.Tests.Battle;

public sealed class ResearchTests
{
    [Fact]
    public void A_research_takes_a_project_until_its_turns_have_passed_and_then_opens_the_next()
    {
        using var battle = new SmallBattlePlan().WithTree(Fleet, Tech(1), Tech(2) with { blockingTechs = [1] }).Begin();
        var science = battle.ScienceOf(Nation.Red);
        var first = battle.Technology(Fleet, 1);
        var second = battle.Technology(Fleet, 2);
        var completedInTurns = new List<int>();
        science.OnResearchCompleted += (_, _) => completedInTurns.Add(battle.Battle.turnNumber);

        science.StartResearch(Fleet, 1);
        battle.EndTurn();
        Assert.Equal((0, 33, TreeElementState.Locked), (science.canStartTechnologiesAmount, first.progress, second.state));

        for (var i = 0; i < 4; i++)
            battle.EndTurn();
        Assert.Equal([4], completedInTurns);
        Assert.Equal((1, 1, TreeElementState.Unlockable),
            (science.canStartTechnologiesAmount, science.currentCompletedResearchesCount, second.state));
        Assert.Equal(0, battle.ScienceOf(Nation.Blue).currentCompletedResearchesCount);
    }

    [Fact]
    public void After_a_restart_effects_hold_once_and_researches_end_in_their_turn()
    {
        var store = new Store();
        using var before = Begin(store);
        before.Research(Aviation, 2);
        before.ScienceOf(Nation.Red).StartResearch(Aviation, 3);
        before.EndTurn();
        before.RunFrames();

        using var after = Begin(store);
        Assert.Equal(before.StateOf()["science"], after.StateOf()["science"]);
        Assert.Equal(121, after.Get<IEconomyBonusesRepository>().GetProviderForCountry(Nation.Red)!.GetResourcesIncome(100));
        after.EndTurn();
        Assert.Equal([1, 2], after.Researched(Aviation));
        after.EndTurn();
        Assert.Equal([1, 2, 3], after.Researched(Aviation));

        static SmallBattle Begin(Store store)
        {
            var income = Tech(1, TechnologyType.IncreaseResourcesIncome, """{"amount":10}""");
            var plan = new SmallBattlePlan().SavedIn(store)
                .WithTree(Aviation, income, income with { index = 2 }, Tech(3), Tech(4) with { blockingTechs = [3] });
            return Customize(plan, new ScienceTreeCustomization(Aviation, startingTechs: [1], finalTechs: [3], [])).Begin();
        }
    }

    [Fact]
    public void A_battle_stored_with_other_technologies_shows_another_fingerprint()
    {
        using var one = new SmallBattlePlan().SavedIn(new Store()).WithTree(Fleet, Tech(1)).Begin();
        using var other = new SmallBattlePlan().SavedIn(new Store()).WithTree(Fleet, Tech(2)).Begin();

        Assert.NotEqual(one.Get<IBattleFingerprint>().Of([1]), other.Get<IBattleFingerprint>().Of([1]));
    }

    [Theory]
    [InlineData(new int[0], "1 2 3x 4x 5")]
    [InlineData(new[] { 6 }, "1 2 3x 4x 5 6 7")]
    public void A_scenario_ends_a_tree_and_adds_to_it(int[] additionalTechs, string expected)
    {
        var plan = new SmallBattlePlan().WithTree(Fleet,
            Tech(4) with { blockingTechs = [1, 2, 3] }, Tech(1), Tech(2), Tech(3) with { blockingTechs = [2] },
            Tech(5) with { blockingTechs = [1, 3], isAllBlocking = false }, Tech(6) with { isAdditional = true },
            Tech(7) with { blockingTechs = [6] });
        using var battle = Customize(plan, new ScienceTreeCustomization(Fleet, [], finalTechs: [2], additionalTechs)).Begin();

        var techs = battle.ScienceOf(Nation.Red).GetScienceTree(Fleet).allTechs;
        Assert.Equal(expected, string.Join(' ', techs.Select(tech => $"{tech.index}{(tech.isBlockedInScenario ? "x" : "")}")));
    }

    [Theory]
    [InlineData("Small", Nation.Red, 1)]
    [InlineData("Small", Nation.Blue, 2)]
    [InlineData("Small", Nation.Green, 3)]
    [InlineData("Other", Nation.Red, 2)]
    public void The_nearest_customisation_alone_counts(string scenario, int country, int startingTech)
    {
        var config = new ScienceCustomConfig(
            [new("Small", Starting(3), [new(Nation.Red, Starting(1))])], [new(Nation.Red, Starting(2)), new(Nation.Blue, Starting(2))]);

        Assert.Equal([startingTech], Assert.Single(config.GetTreesCustomization(scenario, country)).startingTechs);

        static ScienceTreeCustomization[] Starting(int index) => [new(Fleet, [index], [], [])];
    }

    [Theory]
    [InlineData(1, "is its own prerequisite")]
    [InlineData(9, "needs the unknown 9")]
    public void A_wrong_prerequisite_stops_the_load(int prerequisite, string message)
    {
        var plan = new SmallBattlePlan()
            .WithTree(Fleet, Tech(1) with { blockingTechs = [2] }, Tech(2) with { blockingTechs = [prerequisite] });

        Assert.Contains(message, Assert.ThrowsAny<Exception>(plan.Begin).ToString(), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(1, 2, "31-11")]
    [InlineData(2, 3, "32-31 31-11")]
    [InlineData(2, 1, "32-12 12-11")]
    public void A_connection_goes_around_a_neighbour(int column, int neighboursColumn, string segments)
    {
        using var battle = new SmallBattlePlan().WithTree(Fleet, Tech(1), Tech(3) with { columnPosition = column, blockingTechs = [1] },
            Tech(4) with { linePosition = 3, columnPosition = neighboursColumn }).Begin();

        var connections = battle.Get<IScienceInfoProvider>().GetScienceTreeInfo(Fleet).connections;
        Assert.Equal(segments, string.Join(' ', connections.Select(it => $"{it.fromLine}{it.fromColumn}-{it.toLine}{it.toColumn}")));
    }

    private static SmallBattlePlan Customize(SmallBattlePlan plan, ScienceTreeCustomization changes)
    {
        plan.Assets["configs/science_custom"] = new ScienceCustomConfig([new("Small", [changes], [])], []);
        return plan;
    }
}

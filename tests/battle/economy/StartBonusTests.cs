/*
 * Checks that start bonuses take effect when a battle begins and that a free technology is not
 * drawn again on resuming. Begin writes one bonus and its chosen provinces into the configs of a
 * small plan, switches on the bonus layer and starts the battle. Tests then count units,
 * resources, points or technologies, in some cases against a plain battle.
 */
using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.SmallScience;

namespace MapRoom.Tests.Battle;

public sealed class StartBonusTests
{
    private const string Scenario = "Small";

    [Fact]
    public void Extra_units_fill_the_chosen_provinces_in_their_order_and_then_any_other()
    {
        // The border has 7 units and takes 5 tanks, the port takes 12, and the last 5 go to the
        // capital: 5 + 12 + 5 = 22, with 12 as the most that a province holds.
        using var battle = Begin("""{"type":"Tanks","amount":22}""", [Place.RedBorder, Place.RedPort],
            plan => plan.Put(7, TroopsUnitType.Infantry, Place.RedBorder));

        Assert.Equal(12, battle.UnitsAt(Place.RedBorder).Count);
        Assert.Equal(12, battle.UnitsAt(Place.RedPort).Count);
        Assert.Equal(5, battle.UnitsAt(Place.RedCapital).Count);
    }

    [Fact]
    public void A_chosen_province_of_somebody_else_is_an_error_in_the_content()
    {
        var failure = Assert.Throws<InvalidOperationException>(() => Begin("""{"type":"Tanks","amount":1}""", [Place.BlueBorder]));
        // The cause is wrapped while the battle starts, so the message is read from the inner
        // exception.
        Assert.Contains($"User country is not owner of province {Place.BlueBorder}", failure.InnerException!.Message,
            StringComparison.Ordinal);
    }

    [Fact]
    public void Extra_resources_are_there_from_the_first_turn()
    {
        using var poor = new SmallBattlePlan().Begin();
        using var rich = Begin("""{"amount":150}""", [], type: StartBonusType.Resources);

        Assert.Equal(poor.Reds.availableResources + 150, rich.Reds.availableResources);
    }

    /// <summary>
    /// Tanks start at level 1, and technologies 3 and 4 each add a level. 3 needs either 1 or 2 and
    /// takes 1; 4 needs both 2 and 3, so level 3 pulls in all four.
    /// </summary>
    [Theory]
    [InlineData(1, new int[0])]
    [InlineData(2, new[] { 1, 3 })]
    [InlineData(3, new[] { 1, 2, 3, 4 })]
    public void A_level_comes_with_the_technologies_that_it_needs(int level, int[] researched)
    {
        const string LevelUp = """{"unit_types":["Tanks"],"level_up":true}""";
        using var battle =
            Begin($$"""{"type":"Tanks","level":{{level}}}""", [], type: StartBonusType.LevelUpUnits, prepare: plan => plan.WithTree(
            ScienceTreeType.Enginery, Tech(1), Tech(2),
            Tech(3, TechnologyType.Military, LevelUp) with { blockingTechs = [1, 2], isAllBlocking = false },
            Tech(4, TechnologyType.Military, LevelUp) with { blockingTechs = [2, 3] }));

        Assert.Equal(level, battle.Get<ITroopsUnitsFactory>().GetUnitInfo(TroopsUnitType.Tanks, Nation.Red)!.GetLevelCurrentValue());
        Assert.Equal(researched, battle.Researched(ScienceTreeType.Enginery));
    }

    [Fact]
    public void A_free_technology_is_not_drawn_again_when_the_battle_is_resumed()
    {
        var store = new Store();
        using var first = BeginDrawingFrom(ScienceTreeType.Economy);
        first.EndTurn();
        first.RunFrames();
        using var resumed = BeginDrawingFrom(ScienceTreeType.Science); // simulates a different random draw

        Assert.Equal([1], resumed.Researched(ScienceTreeType.Economy));
        Assert.Equal(110, resumed.Get<IEconomyBonusesRepository>().GetProviderForCountry(Nation.Red)!.GetResourcesIncome(100));

        SmallBattle BeginDrawingFrom(ScienceTreeType tree)
        {
            // Both trees hold this technology, so a second draw from Science would lift the income
            // above 110. In Economy 2 waits for 1, which leaves 1 as the only one to draw.
            var income = Tech(1, TechnologyType.IncreaseResourcesIncome, """{"amount":10}""");
            return Begin($$"""{"tree":"{{tree}}"}""", [], type: StartBonusType.ScienceTechnology, store: store, prepare: plan => plan
                .WithTree(ScienceTreeType.Economy, income, Tech(2) with { blockingTechs = [1] }).WithTree(ScienceTreeType.Science, income));
        }
    }

    [Theory]
    [InlineData("Military", new[] { ScienceTreeType.Infantry, ScienceTreeType.Enginery, ScienceTreeType.Artillery })]
    [InlineData("NonMilitary", new[] { ScienceTreeType.Science, ScienceTreeType.Economy, ScienceTreeType.Diplomacy })]
    public void A_free_technology_comes_from_one_tree_of_its_group(string group, ScienceTreeType[] trees)
    {
        using var battle = Begin($$"""{"tree":"{{group}}"}""", [], type: StartBonusType.ScienceTechnology,
            prepare: plan => Array.ForEach(trees, tree => plan.WithTree(tree, Tech(1), Tech(2))));

        // Each of the three trees holds two technologies, so a total of 1 shows that the group
        // yields a single one and not one per tree.
        Assert.Equal(1, battle.ScienceOf(Nation.Red).currentCompletedResearchesCount);
    }

    [Fact]
    public void Extra_diplomacy_points_are_there_from_the_first_turn()
    {
        using var plain = new SmallBattlePlan().Begin();
        using var favoured = Begin("""{"amount":3}""", [], type: StartBonusType.DiplomacyPoints);

        Assert.Equal(plain.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints + 3,
            favoured.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints);
    }

    private static SmallBattle Begin(string parameters, int[] provinces, Action<SmallBattlePlan>? prepare = null,
        StartBonusType type = StartBonusType.AdditionalUnits, Store? store = null)
    {
        // The battle asks for bonus 3, the number under which the only bonus is listed below.
        // Without a store from the caller each battle gets its own, so nothing is resumed by
        // accident.
        var plan = new SmallBattlePlan { Config = new SmallBattleConfig { startBonusIndex = 3 } }.SavedIn(store ?? new Store());
        plan.Assets["configs/start_bonuses"] =
            new StartBonusesConfig([new ScenarioStartBonusesParameters(Scenario, [new StartBonusParameters(3, 1, 10, type, parameters)])]);
        plan.Assets["configs/start_bonus_units_location"] = new StartBonusUnitsLocationsConfig(
            [new ScenarioStartBonusUnitsLocations(Scenario, [new StartBonusUnitsLocationParameters(Nation.Red, provinces)])]);
        plan.Layers |= BattleLayers.StartBonus;
        // This comes last so that a test can add to or replace what is set here, but before the
        // plan begins, when changes would be too late.
        prepare?.Invoke(plan);
        return plan.Begin();
    }
}

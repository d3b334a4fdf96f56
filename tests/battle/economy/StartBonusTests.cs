using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class StartBonusTests
{
    private const string Scenario = "Small";

    [Fact]
    public void Extra_units_fill_the_chosen_provinces_in_their_order_and_then_any_other()
    {
        using var battle = Begin("""{"type":"Tanks","amount":22}""", [Place.RedBorder, Place.RedPort], plan => plan.Put(7, TroopsUnitType.Infantry, Place.RedBorder));

        Assert.Equal(12, battle.UnitsAt(Place.RedBorder).Count);
        Assert.Equal(12, battle.UnitsAt(Place.RedPort).Count);
        Assert.Equal(5, battle.UnitsAt(Place.RedCapital).Count);
    }

    [Fact]
    public void A_chosen_province_of_somebody_else_is_an_error_in_the_content()
    {
        var failure = Assert.Throws<InvalidOperationException>(() => Begin("""{"type":"Tanks","amount":1}""", [Place.BlueBorder]));
        Assert.Contains($"User country is not owner of province {Place.BlueBorder}", failure.InnerException!.Message, StringComparison.Ordinal);
    }

    [Fact]
    public void Extra_resources_are_there_from_the_first_turn()
    {
        using var poor = new SmallBattlePlan().Begin();
        using var rich = Begin("""{"amount":150}""", [], type: StartBonusType.Resources);

        Assert.Equal(poor.Reds.availableResources + 150, rich.Reds.availableResources);
    }

    private static SmallBattle Begin(string parameters, int[] provinces, Action<SmallBattlePlan>? prepare = null, StartBonusType type = StartBonusType.AdditionalUnits)
    {
        var plan = new SmallBattlePlan { Config = new SmallBattleConfig { startBonusIndex = 3 } };
        plan.Assets["configs/start_bonuses"] = new StartBonusesConfig([new ScenarioStartBonusesParameters(Scenario, [new StartBonusParameters(3, 1, 10, type, parameters)])]);
        plan.Assets["configs/start_bonus_units_location"] = new StartBonusUnitsLocationsConfig(
            [new ScenarioStartBonusUnitsLocations(Scenario, [new StartBonusUnitsLocationParameters(Nation.Red, provinces)])]);
        plan.Layers |= BattleLayers.StartBonus;
        prepare?.Invoke(plan);
        return plan.Begin();
    }
}

using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Meta;

public sealed class MissionsRepositoryTests
{
    private static readonly FullTaskParameters Goal = new(new TaskParameters(0, TaskType.HoldOut, "", "", []), []);
    private readonly MenuRules _rules = new();

    [Fact]
    public void A_locked_mission_names_what_must_be_won_before_it()
    {
        var missions = Load(Scenario("A"));

        Assert.Equal([1, 0], missions.GetAllBlockingMissionsFor("A", France, 2).Select(mission => mission.index));
        Assert.Equal([0], missions.GetAllBlockingMissionsFor("A", France, 1).Select(mission => mission.index));
        Assert.Empty(missions.GetAllBlockingMissionsFor("A", France, 0)); // nothing opens it
        Assert.Equal([4, 3], missions.GetAllBlockingMissionsFor("A", France, 3).Select(mission => mission.index)); // a dependency cycle
    }

    [Fact]
    public void Hidden_scenarios_have_no_page()
    {
        var missions = Load(Scenario("A"), Scenario("B") with { isVisible = false }, Scenario("C"));

        Assert.Equal(["A", "C", null], new[] { 0, 1, 2 }.Select(index => missions.GetScenarioAt(index)?.scenarioId));
        Assert.Equal(-1, missions.GetScenario("B").scenarioIndex);
        Assert.Equal(new DateTime(1939, 9, 1), missions.GetScenario("B").date);
    }

    [Fact]
    public void A_scenario_gets_its_countries_as_soon_as_it_is_bought()
    {
        var missions = Load(Scenario("A") with { unlockedByDefault = false, price = 40 });
        Assert.Empty(missions.GetScenario("A").countries);

        var model = _rules.Get<IScenarioModel>();
        model.TryBuyScenario("A");
        Assert.Equal("common/ID_NOT_ENOUGH_CREDITS", _rules.Dialogs.Shown[^1]);
        Assert.Equal(ScenarioState.CanBuy, model.GetScenarioInfo("A").state);

        _rules.Profile.creditsTotal = 40;
        model.TryBuyScenario("A");

        Assert.Equal((0, ScenarioState.Unlocked), (_rules.Profile.creditsTotal, model.GetScenarioInfo("A").state));
        Assert.True(missions.IsMissionUnlocked("A", Assert.Single(missions.GetScenario("A").countries).id, 0));
    }

    [Fact]
    public void Another_profile_opens_and_closes_scenarios()
    {
        var missions = Load(Scenario("A") with { unlockedByDefault = false }, Scenario("B") with { unlockedByDefault = false });
        var other = new UserProfile(new LocalDisk(new Store()));
        other.SetScenarioUnlocked("B");
        missions.UnlockScenario("A");

        _rules.Profile.InitializeFrom(other.ToBinary());

        Assert.Empty(missions.GetScenario("A").countries);
        Assert.Single(missions.GetScenario("B").countries);
    }

    [Fact]
    public void Scenarios_stand_three_on_a_page()
    {
        Load([.. "ABCD".Select(id => Scenario(id.ToString()))]);
        var model = _rules.Get<IScenarioModel>();

        Assert.Equal(3, model.GetScenariosPage(0).Count);
        Assert.Equal((true, false), (model.isFirstPage, model.isLastPage));
        Assert.Equal("D", Assert.Single(model.GetNextScenariosPage()).scenarioId);
        Assert.Equal((false, true), (model.isFirstPage, model.isLastPage));
    }

    private static ScenarioParameters Scenario(string id) => new("Europe", id, id, "", 0, "", "", "01.9.1939", unlockedByDefault: true,
        isAvailable: true, isVisible: true, isDiplomacyActive: true);

    private IMissionsRepository Load(params ScenarioParameters[] scenarios)
    {
        _rules.Assets["configs/scenarios"] = new ScenariosConfig(scenarios);
        _rules.Assets["configs/tasks"] =
            new MissionsConfig([.. scenarios.Select(scenario => new ScenarioMissionsParameters(scenario.scenarioId,
            [new CountryMissionsParameters(France, new MetaPaymentPrice(MetaResource.Gold, 40),
                [Mission(0, 1), Mission(1, 2), Mission(2), Mission(3, 4), Mission(4, 3)])]))]);
        _rules.Profile.SetMapUnlocked("Europe");
        return _rules.Load<IMissionsRepository>();
    }

    private static MissionParameters Mission(int index, params int[] unlocks) =>
        new(index, $"mission {index}", Goal, Goal, 60, 0, "easy", index == 0, unlocks);
}

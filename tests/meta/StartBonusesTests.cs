using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Meta;

public sealed class StartBonusesTests
{
    private readonly MenuRules _rules = new();

    [Fact]
    public void Bonuses_of_one_level_share_a_page()
    {
        var bonuses = Load(Bonus(1, 1), Bonus(2, 3), Bonus(3, 1), Bonus(4, 5));

        Assert.Equal([1, 3], bonuses.GetStartBonusesAt("A", 0).Select(bonus => bonus.index));
        Assert.Equal([0, 1, 2], new[] { 1, 4, 9 }.Select(level => bonuses.GetMaxAvailableBonusesGroupIndex("A", level)));
        Assert.Equal(-1, bonuses.GetMaxAvailableBonusesGroupIndex("unknown", 9));
        Assert.Empty(bonuses.GetStartBonusesAt("unknown", -1));
    }

    [Fact]
    public void A_bonus_is_paid_from_what_the_mission_leaves()
    {
        Load(Bonus(1, 1, 4940), Bonus(2, 1, 4941));
        var starter = new Stub<INewMissionStarter>().With(nameof(INewMissionStarter.selectedScenarioId), "A");
        var provider =
            new StartBonusesInfoProvider(_rules.Get<IStartBonusesRepository>(), _rules.Get<ICountriesRepository>(), starter.Object);
        var model = new StartBonusesModel(provider, _rules.Get<IPurchaser>(), _rules.Profile);
        _rules.Get<IPurchaser>().TryBuyWithInfluencePoints(60, enqueuePurchase: true);

        model.SelectBonus(0, 1);
        model.TryApplySelectedBonus();
        Assert.Equal(["common/ID_NOT_ENOUGH_IP"], _rules.Dialogs.Shown);
        Assert.Empty(starter.Calls);

        model.SelectBonus(0, 0);
        model.TryApplySelectedBonus();
        Assert.Equal(60, _rules.Profile.influencePointsTotal);
        Assert.Equal([nameof(INewMissionStarter.SelectStartBonus), nameof(INewMissionStarter.StartMission)], starter.Calls);
    }

    private IStartBonusesRepository Load(params StartBonusParameters[] bonuses)
    {
        _rules.Assets["configs/start_bonuses"] = new StartBonusesConfig([new ScenarioStartBonusesParameters("A", bonuses)]);
        return _rules.Load<IStartBonusesRepository>();
    }

    private static StartBonusParameters Bonus(int index, int level, int price = 10) =>
        new(index, level, price, StartBonusType.Resources, """{"amount":5}""");
}

using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>France in 1939: allied with the United Kingdom, at war with Germany.</summary>
[Collection("Screens")]
public sealed class DiplomacyWindowTests : IDisposable
{
    private const string Window = "DiplomacyWidget/", Amount = "DiplomacyAmountChooseWidget/", Waiting = "DiplomacyWaitingWidget/";

    private readonly TestedGame _game = new(battle: new BattleStart("Europe1939", France));

    public DiplomacyWindowTests()
    {
        _game.WaitForBattle();
        Purse.currentDiplomacyPoints = PointsAtFirst;
        _game.Click("HudButtonsToggleGroup/openButton");
        Open("HudButtonsToggleGroup/diplomacyButton", "DiplomacyWidget");
        _game.Click(Window + "tabs2"); // the only enemies are Germany and her allies, whoever is the strongest country
    }

    /// <summary>Below the maximum, which would hide that more comes back than was paid.</summary>
    private int PointsAtFirst => Purse.maxDiplomacyPoints - 10;

    private IUserDiplomacyActionsAplicator Purse => _game.Get<IUserDiplomacyActionsAplicator>();

    private ICountriesRelationsProvider Relations => _game.Get<ICountriesRelationsProvider>();

    [Fact]
    public void Tabs_show_their_countries_and_what_can_be_done_with_them()
    {
        Assert.Equal((PointsLeft(spent: 0), "Germany"), (_game.TextOf(Window + "diplomacyPoints"), _game.TextOf(Window + "selectedName")));
        Assert.Equal((OfferWithPrice("Offer a truce", DiplomacyAction.OfferTruce), OfferWithPrice("Espionage", DiplomacyAction.Espionage)),
            (_game.TextOf(Window + "actions/0"), _game.TextOf(Window + "actions/1")));
        Assert.Equal((true, false), (_game.IsEnabled(Window + "actions/0"), _game.IsEnabled(Window + "actions/1")));
        Assert.Equal("The points are spent even if the answer is no.", TipOf("actions/0"));
        Assert.Equal("Secret operations are not available in this game", TipOf("actions/1"));
        Assert.Equal("At war", TipOf("countries/0/relationsIcon"));

        _game.Click(Window + "tabs1");
        Assert.Equal(("United Kingdom I", true), (_game.TextOf(Window + "countries"), _game.IsOn(Window + "countries/0")));
        var requested = new List<int>();
        _game.Get<IDiplomacyController>().OnCountryInfoRequested += requested.Add;
        _game.Click(Window + "tabs3");

        Assert.Equal("You have no truces.", _game.TextOf(Window + "noCountriesMessageLocalizer"));
        Assert.All(Enumerable.Range(0, 5), action => Assert.False(_game.IsEnabled($"{Window}actions/{action}")));
        _game.Click(Window + "tabs1");
        _game.Click(Window + "countries/0");
        Assert.Equal([UnitedKingdom], requested);
    }

    [Fact]
    public void A_refused_truce_is_stamped_paid_and_blocked()
    {
        BetrayGermany();
        Open(Window + "actions/0", "DiplomacyAmountChooseWidget");
        _game.Press(Key.Escape);
        Open(Amount + "close", "DiplomacyWaitingWidget");

        _game.Pass(6.5f);
        Assert.Equal("Offer of a truce France Germany To skip the wait, press Esc or click outside this window.",
            _game.TextOf("DiplomacyWaitingWidget"));
        _game.Pass(1);
        Assert.Equal("Declined", _game.TextOf(Waiting + "stamp"));
        _game.WaitForWindow("MessageDialog", seconds: 2);
        Open("MessageDialog/close", "DiplomacyWidget");

        var blockedTurns = _game.Get<IDiplomacyActionsDurationsProvider>().GetBlockDurationFor(CountriesRelations.Truce);
        Assert.Equal((PointsLeft(Purse.GetPriceFor(DiplomacyAction.OfferTruce)), blockedTurns.ToText()),
            (_game.TextOf(Window + "diplomacyPoints"), _game.TextOf(Window + "actions/0/cooldownObject")));
        Assert.False(_game.IsEnabled(Window + "actions/0"));
    }

    [Theory]
    [InlineData("Success", false)]
    [InlineData("Any", true)]
    public void Abilities_reward_what_is_done_in_the_window(string cashbackType, bool isRefusalPaidBack)
    {
        BetrayGermany();
        var left = PointsLeft(isRefusalPaidBack ? 0 : Purse.GetPriceFor(DiplomacyAction.OfferTruce));
        Grant<DiplomacyActionCashbackAbility>($$"""{"type":"{{cashbackType}}","amount":100}""");
        Grant<DiplomacyActionReadinessRewardAbility>("""{"amount":3}""");
        var user = _game.Get<IPlayer>();
        user.readiness = 50;

        Open(Window + "actions/0", "DiplomacyAmountChooseWidget");
        Open(Amount + "close", "DiplomacyWaitingWidget");
        _game.WaitForWindow("MessageDialog", seconds: 10);
        Open("MessageDialog/close", "DiplomacyWidget");
        Assert.Equal((left, 50f), (_game.TextOf(Window + "diplomacyPoints"), user.readiness));

        LeaveAlliance();
        Assert.Equal((left, 53f), (_game.TextOf(Window + "diplomacyPoints"), user.readiness));
    }

    [Fact]
    public void The_statistics_follow_an_action_within_the_turn()
    {
        Assert.Equal(("relation_ally", true), ReadBritainsStatistics());

        LeaveAlliance();

        Assert.Equal(("relation_neutral", false), ReadBritainsStatistics());
    }

    [Fact]
    public void A_waiting_dialog_that_was_closed_early_leaves_the_next_one_its_time()
    {
        var waiting = _game.Get<IDiplomacyWaitingController>();
        var finished = 0;
        waiting.Show(DiplomacyAction.OfferAlliance, France, Poland, accepted: true,
            () => waiting.Show(DiplomacyAction.AlliesAcceptNewMember, UnitedKingdom, Poland, accepted: true, () => finished++));
        _game.Pass(5);

        _game.Press(Key.Escape);
        _game.Pass(8);

        Assert.Equal(("Accepted", 0), (_game.TextOf(Waiting + "stamp"), finished));
        _game.Pass(1.5f);
        Assert.Equal(("DiplomacyWidget", 1), (_game.TopWindow, finished));
    }

    [Fact]
    public void A_held_button_speeds_up_and_stops_at_the_limit()
    {
        _game.Get<IPlayer>().availableResources = 120;
        _game.Click(Window + "tabs1");
        Open(Window + "actions/0", "DiplomacyAmountChooseWidget");
        Assert.Equal(("MINIMUM", false), (_game.TextOf(Amount + "minMaxText").ToUpperInvariant(), _game.IsEnabled(Amount + "lessButton")));

        ((Plate)_game.ControlAt(Amount + "moreButton")).IsPressed = true;
        _game.Pass(0.25f);
        Assert.Equal("1", _game.TextOf(Amount + "currentAmount"));
        _game.Pass(4);
        Assert.Equal(("120", false), (_game.TextOf(Amount + "currentAmount"), _game.IsEnabled(Amount + "moreButton")));
        _game.Click(Amount + "lessButton");
        _game.Pass(1);
        Open(Amount + "close", "DiplomacyWidget");

        Assert.Equal("1", _game.TextOf(Window + "resourcesTotalLabel"));
    }

    [Fact]
    public void Sea_routes_and_markers_follow_war_truce_and_its_end()
    {
        var battle = _game.Get<IBattle>();
        var locks = _game.Get<ILockedSeaRoutesProvider>();
        var sea = _game.Get<IProvincesRepository>().All().First(province => locks.IsProvinceLockSeaRoutes(province.id)).id;
        var ports = locks.GetRoutesLockedBy(sea).GetLockedRouteAt(0);
        var route = _game.Get<PortsRenderer>().routes.Single(line => line.Connects(ports.portA, ports.portB));
        var poland = battle.GetPlayer(Poland)!;
        battle.OccupyProvince(sea, poland);

        Relations.ChangeRelations(France, Poland, CountriesRelations.Enemy, turns: -1);
        Assert.Equal((false, Side.Enemy), Shown());
        Relations.ChangeRelations(France, Poland, CountriesRelations.Truce, turns: 1);
        Assert.Equal((true, Side.Neutral), Shown());
        ((IBattleTurnStartAction)_game.Get<ITruceExpirationAction>()).Perform();
        Assert.Equal((false, Side.Enemy), Shown());

        (bool IsOpen, Side Side) Shown() =>
            (route.isOpenToUser, _game.Get<TroopsSides>().GetSideOf(poland.country.GetFlag(CountryFlag.Ordinary)));
    }

    public void Dispose() => _game.Dispose();

    private string TipOf(string control) => Wording.Of(_game.ControlAt(Window + control).Tooltip[1..]);

    private string PointsLeft(int spent) => $"{PointsAtFirst - spent}/{Purse.maxDiplomacyPoints}";

    private string OfferWithPrice(string name, DiplomacyAction action) => $"{name} {Purse.GetPriceFor(action)}";

    /// <summary>The betrayed never agree to a truce.</summary>
    private void BetrayGermany()
    {
        Relations.ChangeRelations(France, Germany, CountriesRelations.Truce, turns: 5);
        Relations.ChangeRelations(France, Germany, CountriesRelations.Enemy, turns: -1);
    }

    private void Grant<TAbility>(string parameters) =>
        _game.Get<ServiceContainer>().Create(typeof(TAbility), new OwnedAbility(_game.Get<IPlayer>(), new AbilityValues(parameters)));

    private void LeaveAlliance()
    {
        _game.Click(Window + "tabs1");
        Open(Window + "actions/4", "MessageDialog");
        Open("MessageDialog/close", "DiplomacyWidget");
    }

    private (string? RelationIcon, bool IsInAlliance) ReadBritainsStatistics()
    {
        _game.Get<IBattleStatistics>().Show();
        _game.WaitForWindow("BattleStatisticsWidget");
        var row = Enumerable.Range(0, Relations.allCountriesDiplomacies.Count()).Select(i => $"BattleStatisticsWidget/itemsContainer/{i}")
            .First(path => _game.TextOf(path + "/countryName") == "United Kingdom");
        var shown = (((Picture)_game.ControlAt(row + "/userCountryRelations")).Name, _game.IsShown(row + "/countryAlly"));
        Open("BattleStatisticsWidget/close", "DiplomacyWidget");
        return shown;
    }

    private void Open(string control, string window)
    {
        _game.Click(control);
        _game.WaitForWindow(window);
    }
}

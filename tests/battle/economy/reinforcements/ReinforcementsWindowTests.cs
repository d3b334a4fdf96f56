using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The United Kingdom buys troops with the mouse in the real battle.</summary>
[Collection("Screens")]
public sealed class ReinforcementsWindowTests : IDisposable
{
    private const string Window = nameof(ReinforcementsSelectorWidget), Selector = nameof(ProvinceSelectorWidget);
    private const int Purse = 2000, LongMission = 2;

    /// <summary>A seed with which no enemy fleet takes the sea that new ships are bought for.</summary>
    private const int PeacefulSeas = 2;

    private TestedGame _game = new(battle: new BattleStart("Europe1939", EuropeNation.UnitedKingdom, LongMission));

    public ReinforcementsWindowTests()
    {
        _game.WaitForBattle();
        user.availableResources = Purse;
    }

    private IPlayer user => _game.Get<IBattle>().userPlayer;

    private IReadOnlyCollection<int> candidates => _game.Get<ShadowedProvincesSegmentsRenderer>().shadowedProvinces;

    [Theory]
    [InlineData(ReinforcementsType.LandTroops)]
    [InlineData(ReinforcementsType.AirTroops)]
    [InlineData(ReinforcementsType.NavyTroops)]
    public void Bought_units_cost_the_price_shown_and_arrive_next_turn_even_after_a_restart(ReinforcementsType kind)
    {
        var offer = OpenTab(kind);
        Assert.Equal($"{offer.unitsName} × {offer.unitsTotal} {offer.hirePrice}", _game.TextOf($"{Window}/itemsContainer/0"));
        var provinceId = Buy();
        Assert.Equal((Purse - offer.hirePrice).ToText(), _game.TextOf($"{Window}/resourcesTotalLabel"));
        Assert.False(_game.IsShown($"{Window}/buyButton"));
        Assert.Equal("6 turns", _game.TextOf($"{Window}/itemsContainer/0/cooldownLockPanel"));

        Restart();
        var arrivals = new List<(int, TroopsUnitType, int)>();
        _game.Get<IUserReinforcementsEventsProvider>().OnUserReinforcementsArrived +=
            info => arrivals.Add((info.destinationProvinceId, info.reinforcementsType, info.unitsCount));
        Assert.Equal(Purse - offer.hirePrice, user.availableResources);
        _game.EndTurn();

        Assert.Equal([(provinceId, offer.unitsType, offer.unitsTotal)], arrivals);
    }

    [Theory]
    [InlineData(ReinforcementsType.LandTroops, "captured base opens after 8 turns")]
    [InlineData(ReinforcementsType.NavyTroops, "captured dockyard opens after 3 turns")]
    public void The_window_tells_when_a_captured_place_takes_units(ReinforcementsType kind, string rule)
    {
        OpenTab(kind);
        Assert.Contains(rule, _game.TextOf($"{Window}/arrivalHint"), StringComparison.Ordinal);
    }

    [Fact]
    public void The_window_names_no_base_for_units_that_need_none()
    {
        const int Yugoslavia = 20, Elite = 3;
        _game.Dispose();
        _game = new TestedGame(battle: new BattleStart("Europe1939", Yugoslavia));
        _game.WaitForBattle();
        OpenTab(ReinforcementsType.LandTroops);
        Assert.Contains("in the province you choose", _game.TextOf($"{Window}/arrivalHint"), StringComparison.Ordinal);

        _game.Click($"{Window}/itemsContainer/{Elite}");

        Assert.Contains("at the base you choose", _game.TextOf($"{Window}/arrivalHint"), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    public void The_sheet_has_room_for_the_strengths_and_hints_of_all_units(string language)
    {
        _game.Dispose();
        var store = new Store();
        store.Set(GameLanguage.LanguageKey, language);
        _game = new TestedGame(store, battle: new BattleStart("Europe1939", EuropeNation.Germany));
        _game.WaitForBattle();
        var crowded = new List<string>();
        _game.Click(nameof(BattleReinforcementsButton));
        _game.WaitForWindow(Window);
        foreach (var kind in Enum.GetValues<ReinforcementsType>())
        {
            _game.Click($"{Window}/reinforcementsTypeTabs{(int)kind}");
            for (var i = 0; i < _game.Get<IReinforcementsInfoProvider>().GetReinforcementsOf(kind)!.Length; i++)
            {
                _game.Click($"{Window}/itemsContainer/{i}");
                var lastStrength = _game.ControlAt($"{Window}/selectedUnitsParamsList").GetChildren().Last(row => row.Visible);
                var hint = kind == ReinforcementsType.LandingTroops ? "landingTroopsHint" : "arrivalHint";
                if (ControlPath.BoundsOf(lastStrength).Bottom > ControlPath.BoundsOf(_game.ControlAt($"{Window}/{hint}")).Top)
                    crowded.Add(_game.TextOf($"{Window}/selectedUnitsTypeHeader"));
            }
        }

        Assert.Empty(crowded);
    }

    [Fact]
    public void After_the_last_free_purchase_the_window_shows_the_true_price_and_so_it_stays_after_a_restart()
    {
        const int Finland = 6, ForeignVolunteers = 2;
        var store = _game.Store;
        _game.Get<IProfile>().SetChosenUniquePassiveAbilityFor(Finland, ForeignVolunteers);
        _game.Dispose();
        _game = new TestedGame(store, battle: new BattleStart("Europe1939", Finland));
        _game.WaitForBattle();
        var offer = _game.Get<IReinforcementsInfoProvider>().GetReinforcementsOf(ReinforcementsType.LandTroops)![0];
        var price = offer.hirePrice;
        var resources = user.availableResources;
        _game.Get<IFreeReinforcementBonusAbilityProgress>().SetFreeReinforcementsCounter(Finland, offer.reinforcementsId, counter: 1);
        OpenTab(ReinforcementsType.LandTroops);
        Assert.Equal("0", _game.TextOf($"{Window}/itemsContainer/0/hirePriceLabel"));

        Buy();

        Assert.Equal(resources, user.availableResources);
        user.availableResources = Purse;
        _game.Click($"{Window}/resetCooldownButton");
        Assert.Equal(price.ToText(), _game.TextOf($"{Window}/itemsContainer/0/hirePriceLabel"));

        Restart();
        Assert.Equal(1, _game.Get<IPendingReinforcementsRepository>().reinforcementsTotal);
        OpenTab(ReinforcementsType.LandTroops);
        Assert.Equal(price.ToText(), _game.TextOf($"{Window}/itemsContainer/0/hirePriceLabel"));
    }

    [Fact]
    public void A_landing_on_a_neutral_asks_for_war_once_and_is_marked_until_it_is_carried_out()
    {
        OpenTab(ReinforcementsType.LandingTroops);
        Assert.True(_game.IsShown($"{Window}/landingTroopsHint"));
        var provinceId = Pick();
        Assert.Equal("Declare war?", _game.TextOf("QuestionDialog/title"));
        _game.Click("QuestionDialog/yes");
        _game.WaitForWindow(Window);
        _game.Pass(1);

        Restart();
        var mark = Assert.Single(_game.Get<ArrowsRenderer>().activeArrows);
        Assert.Equal((true, provinceId), (mark.isLanding, mark.destinationProvinceId));
        _game.Click("BattleTurnItem/applyMovesButton");
        _game.WaitForUser();

        Assert.Empty(_game.Get<ArrowsRenderer>().activeArrows);
    }

    [Fact]
    public void The_choice_of_a_landing_starts_at_the_enemy_though_neutral_Ireland_is_nearer()
    {
        const int Norway = 4;
        _game.Get<ICountriesRelationsProvider>().ChangeRelations(user.country.id, Norway, CountriesRelations.Enemy, turns: 0);
        OpenTab(ReinforcementsType.LandingTroops);

        StartChoice();
        _game.Pass(1);

        Assert.Equal(Norway, _game.Get<IBattle>().GetProvinceOwnerId(FindNearest(candidates)));
    }

    [Fact]
    public void The_choice_ignores_Escape_and_other_provinces_and_cancelling_gives_everything_back()
    {
        OpenTab(ReinforcementsType.LandTroops);
        StartChoice();
        Assert.False(_game.IsShown("BattleTurnItem"));
        _game.Press(Key.Escape);
        _game.ClickMap(FindNearest(user.GetAllProvinces(LandProvincesFilter.FILTER_ID).Except(candidates)));
        Assert.Equal((Selector, -1), (_game.TopWindow, _game.Get<ISelectedProvince>().id));

        _game.Click($"{Selector}/cancel");

        Assert.Equal((Window, Purse), (_game.TopWindow, user.availableResources));
        Assert.True(_game.IsShown($"{Window}/buyButton"));
        Assert.False(_game.Get<ReinforcementsTargetIcon>().isVisible);
        Assert.Empty(candidates);
    }

    [Fact]
    public void A_click_during_the_confirmation_brings_the_window_back_and_reaches_it_unless_it_repeats_the_choice()
    {
        OpenTab(ReinforcementsType.LandTroops);
        var close = ControlPath.CentreOf(_game.ControlAt($"{Window}/close"));
        var provinceId = Pick();
        _game.ClickMap(provinceId);
        Assert.Equal(nameof(UserInputLockWidget), _game.TopWindow);
        _game.Pass(1);
        Assert.Equal((Window, true), (_game.TopWindow, _game.IsShown($"{Window}/itemsContainer/0/cooldownLockPanel")));

        _game.Click($"{Window}/itemsContainer/1");
        Pick();
        for (var click = 0; click < 2; click++)
            foreach (var isDown in new[] { true, false })
            {
                _game.Input.Change(MouseButton.Left, isDown, new System.Numerics.Vector2(close.X, close.Y));
                _game.Pass(0.1f);
            }

        Assert.Equal((nameof(BattleHudWidget), -1), (_game.TopWindow, _game.Get<ISelectedProvince>().id));
        Assert.Equal(2, _game.Get<IPendingReinforcementsRepository>().reinforcementsTotal);
    }

    /// <summary>The chosen province lies where the window has the button that closes it.</summary>
    [Fact]
    public void Clicks_that_go_on_at_the_chosen_place_press_nothing_in_the_returning_window()
    {
        OpenTab(ReinforcementsType.LandTroops);
        var close = ControlPath.CentreOf(_game.ControlAt($"{Window}/close"));
        StartChoice();
        var camera = _game.Get<IMapViewCamera>();
        var province = _game.Get<IBattle>().GetProvinceBy(FindNearest(candidates)).center;
        var ray = camera.GetTouchRay(new System.Numerics.Vector2(close.X, close.Y));
        var ground = ray.origin - ray.direction * (ray.origin.Y / ray.direction.Y);
        camera.MoveTo(camera.GetWorldPointAtScreenViewport(0.5f, 0.5f) + province - ground);
        _game.Pass(1);

        for (var click = 0; click < 2; click++)
        {
            foreach (var isDown in new[] { true, false })
            {
                _game.Input.Change(MouseButton.Left, isDown, new System.Numerics.Vector2(close.X, close.Y));
                _game.Pass(0.1f);
            }
            _game.Pass(1.1f);
        }

        Assert.Equal(Window, _game.TopWindow);
        Assert.Equal(1, _game.Get<IPendingReinforcementsRepository>().reinforcementsTotal);
    }

    [Theory]
    [InlineData(MapViewCameraZoomLevel.X1View3D)]
    [InlineData(MapViewCameraZoomLevel.X3View2DLandscape)]
    public void The_edge_buttons_count_the_candidates_out_of_sight_and_lead_to_them(MapViewCameraZoomLevel level)
    {
        var camera = _game.Get<IMapViewCamera>();
        camera.SetZoomLevel(level, adjustedCallback: null);
        _game.Pass(2);
        OpenTab(ReinforcementsType.LandTroops);
        StartChoice();
        var southmost = candidates.Select(id => _game.Get<IBattle>().GetProvinceBy(id).center).MinBy(center => center.Z);
        Assert.False(camera.PointVisible(southmost, screenRectOffset: 0));

        for (var left = int.Parse(_game.TextOf($"{Selector}/moveToBottomButton"), CultureInfo.InvariantCulture); left > 0; left--)
            if (_game.IsShown($"{Selector}/moveToBottomButton"))
                ClickAndFly($"{Selector}/moveToBottomButton");

        Assert.True(camera.PointVisible(southmost, screenRectOffset: 0));
        Assert.False(_game.IsShown($"{Selector}/moveToBottomButton"));
        Assert.True(_game.IsShown($"{Selector}/moveToTopButton"));
    }

    [Fact]
    public void The_target_icon_hops_over_the_candidates_in_sight_only()
    {
        OpenTab(ReinforcementsType.LandTroops);
        StartChoice();
        var visited = new HashSet<System.Numerics.Vector3>();
        for (var hop = 0; hop < candidates.Count; hop++)
        {
            _game.Pass(2.25f);
            visited.Add(_game.Get<ReinforcementsTargetIcon>().position);
        }

        Assert.InRange(visited.Count, 2, candidates.Count - 1);
        Assert.All(visited, place => Assert.True(_game.Get<IMapViewCamera>().PointVisible(place, screenRectOffset: 0)));
    }

    [Fact]
    public void A_paid_reset_works_once_a_turn_and_does_not_lift_a_block()
    {
        OpenTab(ReinforcementsType.LandTroops);
        Assert.False(_game.IsShown($"{Window}/resetCooldownButton"));
        Buy();
        _game.Get<IReinforcementsRepository>().GetReinforcementsFor(user.country.id)![0].blockedCount++;
        var resources = user.availableResources - _game.Get<IReinforcementsRepository>().resetCooldownPrice;

        _game.Click($"{Window}/resetCooldownButton");
        Assert.Equal(resources, user.availableResources);
        Assert.False(_game.IsShown($"{Window}/itemsContainer/0/cooldownLockPanel") || _game.IsShown($"{Window}/buyButton"));
        Assert.StartsWith("Recent events have halted", _game.TextOf($"{Window}/refusal"), StringComparison.Ordinal);

        _game.Click($"{Window}/itemsContainer/1");
        Buy();
        _game.Click($"{Window}/resetCooldownButton");
        Assert.Equal("You have already cleared the waiting times this turn.", _game.TextOf("MessageDialog/label"));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    public void Every_offer_has_room_for_its_texts(string language)
    {
        _game.Get<TextBook>().SetLanguage(language);
        foreach (var kind in Enum.GetValues<ReinforcementsType>())
        {
            OpenTab(kind);
            for (var card = 0; card < _game.Get<IReinforcementsInfoProvider>().GetReinforcementsOf(kind)!.Length; card++)
            {
                _game.Click($"{Window}/itemsContainer/{card}");
                Assert.Empty(CutTexts.In(_game.Get<GuiScreen>().Root));
            }
            _game.Click($"{Window}/close");
        }
    }

    public void Dispose() => _game.Dispose();

    private IReinforcementStateInfo OpenTab(ReinforcementsType kind)
    {
        _game.Click(nameof(BattleReinforcementsButton));
        _game.WaitForWindow(Window);
        Assert.True(_game.IsOn($"{Window}/reinforcementsTypeTabs0"));
        _game.Click($"{Window}/reinforcementsTypeTabs{(int)kind}");
        return _game.Get<IReinforcementsInfoProvider>().GetReinforcementsOf(kind)![0];
    }

    private void StartChoice() => ClickAndFly($"{Window}/buyButton");

    private void ClickAndFly(string path)
    {
        _game.Click(path);
        _game.WaitForWindow(Selector);
        _game.Pass(0.5f);
    }

    private int Pick()
    {
        StartChoice();
        var provinceId = FindNearest(candidates);
        _game.ClickMap(provinceId);
        return provinceId;
    }

    private int Buy()
    {
        var provinceId = Pick();
        _game.WaitForWindow(Window);
        return provinceId;
    }

    private int FindNearest(IEnumerable<int> provinces)
    {
        var middle = _game.Get<IMapViewCamera>().GetWorldPointAtScreenViewport(0.5f, 0.5f);
        return provinces.MinBy(id => (_game.Get<IBattle>().GetProvinceBy(id).center - middle).Length());
    }

    private void Restart()
    {
        var store = _game.Store;
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        _game.Dispose();
        _game = new TestedGame(store, PeacefulSeas);
        _game.WaitForBattle();
    }
}

using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class DoubleClickTests : IDisposable
{
    private readonly TestedGame _game = new(battle: new BattleStart("Europe1939", EuropeNation.France));
    private readonly IBattle _battle;

    public DoubleClickTests()
    {
        _game.WaitForBattle();
        _battle = _game.Get<IBattle>();
    }

    [Fact]
    public void A_double_click_opens_a_window_and_leaves_it_open_and_on_the_map_it_still_reaches_the_aircraft()
    {
        var airfield = _battle.GetProvinceBy(_battle.userPlayer.GetAllProvinces("land").First(HasBoth));
        _game.Get<IMapViewCamera>().MoveTo(airfield.center, duration: 0.1f, delay: 0);
        _game.Pass(1);

        Click(_game.Get<Camera>().ToScreen(airfield.center), times: 2);
        Assert.Equal((airfield.id, TroopsBranch.Air), (Selection.id, Selection.activeTroopsBranch));

        Click(PixelOf("BattleHudWidget/PauseButton"), times: 2);
        Assert.Equal(nameof(PauseWidget), _game.TopWindow);

        bool HasBoth(int province) => _battle.GetProvinceTroops(province) is { } troops
            && troops.Units(TroopsBranch.Land).Any() && troops.Units(TroopsBranch.Air).Any();
    }

    [Theory]
    [InlineData(3, 0.1f)]
    [InlineData(2, 0.4f)]
    public void Several_quick_clicks_only_skip_the_replay_and_the_next_one_selects_a_province(int times, float pause)
    {
        var capital = _battle.GetProvinceBy(_battle.userPlayer.GetAllProvinces("land").First(id => _battle.GetProvinceBy(id).isCapital));
        _game.Get<ICinema>().AddClip(new TestClip([], "fight"));
        _game.Get<ICinema>().Play(userActionsClips: false, withAnimations: true, AnimationSkip.AllAtOnce);
        _game.Pass(0.5f);
        Assert.True(IsReplayed);

        var pixel = _game.Get<Camera>().ToScreen(capital.center);
        Click(pixel, times, pause);
        Assert.Equal((false, -1), (IsReplayed, Selection.id));

        Click(pixel);
        Assert.Equal(capital.id, Selection.id);
    }

    [Fact]
    public void Clicks_that_put_the_last_news_of_a_replay_away_select_no_province()
    {
        _game.Get<IBattleNotificationsQueue>().AddNotification("", "", NotificationImportanceType.OnlyNews, justRead: false, soundName: "");
        _game.LetOthersMove();
        _game.PlayBackUntil(nameof(NotificationsWidget));
        var next = _game.IsShown("NotificationsWidget/nextButton") ? "nextButton" : "closeLastButton";

        var pixel = PixelOf($"NotificationsWidget/{next}");
        for (var pages = 9; pages > 0 && _game.TopWindow == nameof(NotificationsWidget); pages--)
            Click(pixel, times: 1, pause: 0.3f, rest: 0);
        Click(pixel);
        Assert.Equal((nameof(BattleHudWidget), -1), (_game.TopWindow, Selection.id));
    }

    [Fact]
    public void A_double_click_turns_one_page_of_the_news()
    {
        var pagesTurned = 0;
        _game.Get<INotificationsController>().OnNotificationSwitched += () => pagesTurned++;
        for (var page = 0; page < 3; page++)
            _game.Get<IBattleNotificationsQueue>()
                .AddNotification("", "", NotificationImportanceType.OnlyNews, justRead: false, soundName: "");
        _game.LetOthersMove();
        _game.PlayBackUntil(nameof(NotificationsWidget));
        _game.Pass(1);

        Click(PixelOf("NotificationsWidget/nextButton"), times: 2, pause: 0.05f);

        Assert.Equal(1, pagesTurned);
    }

    [Fact]
    public void A_click_that_comes_too_late_to_skip_the_replay_selects_no_province()
    {
        var capital = _battle.GetProvinceBy(_battle.userPlayer.GetAllProvinces("land").First(id => _battle.GetProvinceBy(id).isCapital));
        _game.Get<ICinema>().Play(userActionsClips: false, withAnimations: true, AnimationSkip.AllAtOnce);
        _game.WaitUntil(() => IsReplayed, "the replay has begun");
        _game.WaitUntil(() => !IsReplayed, "the replay has ended by itself");
        _game.Pass(0.15f);

        Click(_game.Get<Camera>().ToScreen(capital.center));
        Assert.Equal(-1, Selection.id);

        Click(_game.Get<Camera>().ToScreen(capital.center));
        Assert.Equal(capital.id, Selection.id);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_click_meant_for_a_replay_that_has_just_ended_does_not_end_the_turn(bool endsWithinClick)
    {
        OrderMoves(count: 5);
        var button = PixelOf("BattleTurnItem/applyMovesButton");
        Click(button);
        if (endsWithinClick)
            _game.Input.Change(MouseButton.Left, isDown: true, button);
        else
            Click(button);
        _game.Pass(0.1f);
        Assert.True(IsReplayed);

        _game.WaitUntil(() => !IsReplayed, "the replay has ended by itself");
        if (endsWithinClick)
            _game.Input.Change(MouseButton.Left, isDown: false, button);
        Click(button);
        Assert.Equal((nameof(BattleHudWidget), 1), (_game.TopWindow, _battle.turnNumber));

        Click(button);
        Assert.Equal("QuestionDialog", _game.TopWindow);
    }

    [Fact]
    public void A_double_click_on_a_target_gives_the_order_and_does_not_select_it()
    {
        var source = _battle.userPlayer.army.troopsProvinces.First(HasWay);
        _game.Get<ISelectedProvince>().SwitchTo(source);

        Click(_game.Get<Camera>().ToScreen(_battle.GetProvinceBy(FindOwn(source)).center), times: 2);

        Assert.Equal((1, source), (_game.Get<IBattleCommandsQueue>().commandsTotal, Selection.id));
    }

    [Fact]
    public void A_double_click_that_carries_out_moves_does_not_end_the_turn()
    {
        OrderMoves(count: 1);

        Click(PixelOf("BattleTurnItem/applyMovesButton"), times: 2);

        Assert.Equal((nameof(BattleHudWidget), 1), (_game.TopWindow, _battle.turnNumber));
        Assert.True(_game.IsShown("BattleTurnItem/endTurnButton"));
    }

    /// <summary>Each click goes where the game waits for one, three a second.</summary>
    [Fact]
    public void Who_never_stops_clicking_ends_turn_after_turn()
    {
        const int Turns = 6, ClicksPerTurn = 60;
        _game.Get<IEndGameTracker>().SetGoals(new EndlessGoal(), new EndlessGoal()); // France falls sooner

        for (var clicks = Turns * ClicksPerTurn; clicks > 0 && _battle.turnNumber <= Turns; clicks--)
            Click(PixelOf(FindNextControl()), pause: 0.2f, rest: 0);

        Assert.InRange(_battle.turnNumber, Turns + 1, int.MaxValue);
    }

    public void Dispose() => _game.Dispose();

    private ISelectedProvince Selection => _game.Get<ISelectedProvince>();

    private bool IsReplayed => _game.Get<ISkipMoviesClipPanel>().visible;

    private string FindNextControl() => _game.TopWindow switch
    {
        "QuestionDialog" => "QuestionDialog/yes",
        "MessageDialog" => "MessageDialog/close",
        var window => PlayedTurns.AnswerTo(window) ?? "BattleTurnItem/endTurnButton",
    };

    private Vector2 PixelOf(string control)
    {
        var centre = ControlPath.CentreOf(_game.ControlAt(control));
        return new Vector2(centre.X, centre.Y);
    }

    private void Click(Vector2 pixel, int times = 1, float pause = 0.1f, float rest = 0.5f)
    {
        for (var click = 0; click < times; click++)
        {
            _game.Input.Change(MouseButton.Left, isDown: true, pixel);
            _game.Pass(0.1f);
            _game.Input.Change(MouseButton.Left, isDown: false, pixel);
            _game.Pass(pause);
        }
        _game.Pass(rest);
    }

    private void OrderMoves(int count)
    {
        var mover = _game.Get<IUserTroopsMover>();
        foreach (var source in _battle.userPlayer.army.troopsProvinces.Where(HasWay).Take(count).ToArray())
            mover.AddTroopsCommand(source, FindOwn(source), TroopsBranch.Land, _ => { });
        _game.WaitForUser();
    }

    private bool HasWay(int source) => FindOwn(source) > 0;

    private int FindOwn(int source) => _game.Get<IUserTroopsMover>().GetTroopsPossibleDestinations(source, TroopsBranch.Land)?.provincesIds
        .FirstOrDefault(target => _battle.GetProvinceOwnerId(target) == EuropeNation.France) ?? 0;
}

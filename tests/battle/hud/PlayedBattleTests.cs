using System.Drawing;
using System.Numerics;
using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>The real Europe battle, played with the mouse on the headless host.</summary>
[Collection("Screens")]
public sealed class PlayedBattleTests : IDisposable
{
    private const int FarthestChoice = 120;
    private const string TaskCounter = "BattleHudInfoPanelItem/mission/taskCounter";

    private TestedGame _game = null!;

    [Fact]
    public void Player_attacks_changes_his_mind_attacks_again_and_sees_the_fight()
    {
        Begin(new BattleStart("Europe1939", France));
        var (source, enemy) = _game.FindAttack();
        var queue = _game.Get<IBattleCommandsQueue>();
        var battle = _game.Get<IBattle>();
        _game.ClickMap(source);
        _game.WaitForWindow("ProvinceTroopsDetailsView");
        Attack(enemy);
        Assert.Equal(1, queue.commandsTotal);
        _game.Click("BattleTurnItem/cancelMovesButton");
        Assert.Equal(0, queue.commandsTotal);
        _game.Pass(0.3f);
        Attack(enemy);
        _game.Click("BattleTurnItem/applyMovesButton");
        Assert.Equal(0, queue.commandsTotal);
        Assert.True(_game.Get<ISkipMoviesClipPanel>().visible);
        _game.WaitForUser();
        Assert.Equal(-1, _game.Get<ISelectedProvince>().id);
        Assert.Equal("BattleHudWidget", _game.TopWindow);
        Assert.Equal(1, battle.turnNumber);
    }

    [Fact]
    public void The_map_stays_below_the_next_click_after_an_order_at_the_edge_of_the_screen()
    {
        Begin(new BattleStart("Europe1939", France));
        var camera = _game.Get<IMapViewCamera>();
        var provinces = _game.Get<IProvincesRepository>();
        var (source, enemy) = _game.FindAttack();
        camera.MoveTo(provinces.GetProvinceBy(source).center - new Vector3(6, 0, 0));
        var place = camera.currentPosition;
        var next = _game.Get<IBattle>().userPlayer.army.troopsProvinces
            .First(id => id != source && camera.PointVisible(provinces.GetProvinceBy(id).center, screenRectOffset: 150));

        _game.Get<IUserTroopsMover>().AddTroopsCommand(source, enemy, TroopsBranch.Land, _ => { });
        _game.Pass(0.5f);
        Assert.True(_game.Get<ICinemaCamera>().isMoving);
        _game.ClickMap(next);

        Assert.Equal((next, place), (_game.Get<ISelectedProvince>().id, camera.currentPosition));
        Assert.Single(_game.Get<ArrowsRenderer>().activeArrows);
    }

    [Fact]
    public void The_pause_button_works_during_a_replay_and_does_not_skip_it()
    {
        Begin(new BattleStart("Europe1939", France));
        _game.LetOthersMove();
        _game.WaitUntil(() => _game.Get<ISkipMoviesClipPanel>().visible, "the replay can be skipped");

        _game.Click("PauseButton");

        _game.WaitForWindow("PauseWidget");
        Assert.True(_game.Get<ISkipMoviesClipPanel>().visible);
    }

    [Fact]
    public void The_hint_of_a_long_press_replaces_the_tooltip_until_the_button_is_released_wherever_that_is()
    {
        const string Date = "BattleHudInfoPanelItem/date", Hint = "BattleHudInfoPanelItem/hint";
        Begin(new BattleStart("Europe1939", France));
        var date = ControlPath.CentreOf(_game.ControlAt(Date));

        _game.Input.Change(MouseButton.Left, isDown: true, new Vector2(date.X, date.Y));
        _game.Pass(1.2f);
        Assert.Equal((true, null), (_game.IsShown(Hint), _game.ControlAt(Date).Tooltip));

        _game.Input.Change(MouseButton.Left, isDown: false, new Vector2(date.X, date.Y + 200));
        _game.Pass(0.1f);
        Assert.Equal((false, "@battle/ID_BATTLE_HUD_DATE_INFO"), (_game.IsShown(Hint), _game.ControlAt(Date).Tooltip));
    }

    [Fact]
    public void Escape_leads_back_step_by_step()
    {
        Begin(new BattleStart("Europe1939", France));
        var (source, enemy) = _game.FindAttack();
        _game.ClickMap(source);
        _game.Get<ITroopsActionSelector>().Show([BattleCommandType.Attack, BattleCommandType.Blow], source, _ => { });
        _game.WaitForWindow("TroopsActionSelectorWidget");
        _game.Press(Key.Escape);
        Assert.Equal("ProvinceTroopsDetailsView", _game.TopWindow);
        _game.Click("ProvinceTroopsDetailsView/unlockedUnitsGroup/0");
        _game.Click("ProvinceTroopsDetailsView/unlockedUnitsGroup/0");
        _game.WaitForWindow("UnitDetailsViewWidget");
        _game.Press(Key.Escape);
        Assert.Equal("ProvinceTroopsDetailsView", _game.TopWindow);
        _game.Press(Key.Escape);
        Assert.Equal("BattleHudWidget", _game.TopWindow);
        Assert.Equal(-1, _game.Get<ISelectedProvince>().id);
        _game.Press(Key.Escape);
        _game.WaitForWindow("PauseWidget");
        var colors = _game.Get<IProvincesColorsRepository>();
        var hadColors = colors.useSolidOrdinaryColorForProvinces;
        _game.Click("PauseWidget/mapView");
        Assert.NotEqual(hadColors, colors.useSolidOrdinaryColorForProvinces);
    }

    [Fact]
    public void The_choice_of_a_command_lies_by_its_troops_and_on_the_screen_also_after_a_resize()
    {
        Begin(new BattleStart("Europe1939", Germany));
        foreach (var source in _game.Get<IBattle>().userPlayer.army.troopsProvinces.ToArray())
        {
            _game.Get<IMapViewCamera>().MoveTo(_game.Get<IBattle>().GetProvinceBy(source).center);
            _game.Get<ITroopsActionSelector>().Show(Enum.GetValues<BattleCommandType>(), source, _ => { });
            _game.Pass(0.5f);
            AssertThatChoiceIsBy(source);
            _game.Screen.Resize(1280, 960);
            _game.Pass(0.1f);
            AssertThatChoiceIsBy(source);
            _game.Screen.Resize(1280, 720);
            _game.Press(Key.Escape);
        }
    }

    [Fact]
    public void A_click_beside_the_choice_of_a_command_only_closes_it_and_a_drag_there_is_the_next_order()
    {
        Begin(new BattleStart("Europe1939", France));
        var (attacker, enemy) = _game.FindAttack();
        var (source, destination) = FindWayToEmptyProvince();
        var queue = _game.Get<IBattleCommandsQueue>();
        _game.Get<IMapViewCamera>().MoveTo(_game.Get<IBattle>().GetProvinceBy(source).center);
        _game.ClickMap(source);

        OfferChoice();
        _game.HoldMouse(destination, destination, seconds: 0.1f);
        Assert.Equal(("ProvinceTroopsDetailsView", 0), (_game.TopWindow, queue.commandsTotal));

        OfferChoice();
        _game.HoldMouse(source, destination, seconds: 0.5f);
        Assert.Equal(destination, queue.GetCommandFrom(source)?.destinationProvinceId);
        Assert.NotEqual("TroopsActionSelectorWidget", _game.TopWindow);

        void OfferChoice()
        {
            _game.Get<ITroopsActionSelector>().Show([BattleCommandType.Attack, BattleCommandType.Blow], attacker, _ => { });
            _game.WaitForWindow("TroopsActionSelectorWidget");
            _game.Pass(0.2f);
        }
    }

    [Fact]
    public void Moved_troops_look_ready_again_in_the_next_turn()
    {
        Begin(new BattleStart("Europe1939", France));
        var (source, destination) = FindWayToEmptyProvince();
        _game.Get<IUserTroopsMover>().AddTroopsCommand(source, destination, TroopsBranch.Land, _ => { });
        _game.WaitForUser();
        _game.Click("BattleTurnItem/applyMovesButton");
        _game.WaitForUser();
        Assert.True(FindPlate(destination).isFlagLocked);
        _game.EndTurn();
        Assert.False(FindPlate(destination).isFlagLocked);
    }

    [Fact]
    public void Troops_dropped_beside_the_map_stay_where_they_are()
    {
        Begin(new BattleStart("Europe1939", France));
        var (source, _) = _game.FindAttack();
        var selection = _game.Get<ISelectedProvince>();
        selection.SwitchTo(source, TroopsBranch.Land);
        selection.TryMoveActiveTroopsTo(-1);
        Assert.Equal(0, _game.Get<IBattleCommandsQueue>().commandsTotal);
        Assert.Equal(source, selection.id);
    }

    [Fact]
    public void A_branch_without_idle_units_gets_no_order()
    {
        Begin(new BattleStart("Europe1939", France));
        var (source, destination) = FindWayToEmptyProvince();
        var answers = new List<IBattleCommand?>();
        for (var attempt = 0; attempt < 2; attempt++)
            _game.Get<IUserTroopsMover>().AddTroopsCommand(source, destination, TroopsBranch.Land, answers.Add);
        Assert.Equal([true, false], answers.Select(command => command != null));
    }

    [Fact]
    public void Declined_end_of_turn_shows_where_divisions_stand_idle()
    {
        Begin(new BattleStart("Europe1939", France));
        _game.Click("BattleTurnItem/endTurnButton");
        _game.Click("QuestionDialog/no");
        Assert.True(_game.Get<ISkipMoviesClipPanel>().visible);
        _game.WaitForUser();
        Assert.Equal(1, _game.Get<IBattle>().turnNumber);
    }

    [Fact]
    public void Thirty_turns_pass_without_a_stuck_lock()
    {
        Begin(new BattleStart("Europe1939", UnitedKingdom));
        _game.Get<IEndGameTracker>().SetGoals(new EndlessGoal(), new EndlessGoal());
        for (var turn = 1; turn <= 30; turn++)
        {
            Assert.Equal(turn, _game.Get<IBattle>().turnNumber);
            _game.EndTurn();
        }
    }

    [Fact]
    public void The_top_bar_counts_a_province_that_rises_during_the_replay()
    {
        Begin(new BattleStart("Europe1941", Germany));
        var user = _game.Get<IBattle>().userPlayer;
        var (missing, owned) = (int.Parse(_game.TextOf(TaskCounter)!, CultureInfo.InvariantCulture), user.GetAllProvinces("land").Count);
        var home = user.GetAllProvinces("land")[0];
        user.army.RemoveTroopsFrom(home);
        var units = _game.Get<ITroopsUnitsFactory>();
        var guerrilla = units.CreateUnit(TroopsUnitType.Infantry, units.guerrillaCountryId, forUserPlayer: false)!;
        _game.Get<IGuerrillaUpsiringCommandApplicator>().AddAttackCommand(home, [guerrilla]);

        _game.EndTurn();

        Assert.Equal(units.guerrillaCountryId, _game.Get<IBattle>().GetProvinceOwnerId(home));
        Assert.Equal($"{missing + owned - user.GetAllProvinces("land").Count}", _game.TextOf(TaskCounter));
    }

    [Fact]
    public void Player_leaves_for_the_menu_and_comes_back_to_the_same_turn()
    {
        Begin(new BattleStart("Europe1939", France));
        _game.EndTurn();
        _game.Press(Key.Escape);
        _game.WaitForWindow("PauseWidget");
        _game.Click("PauseWidget/leaveBattle");
        _game.Click("QuestionDialog/yes");
        _game.WaitForWindow("MainMenuWidget");
        _game.Get<IGame>().LoadRegime(RegimeIds.Battle);
        _game.WaitForBattle();
        Assert.Equal(2, _game.Get<IBattle>().turnNumber);
    }

    public void Dispose() => _game.Dispose();

    private void Begin(BattleStart start)
    {
        _game = new TestedGame(battle: start);
        _game.WaitForBattle();
    }

    private TroopsInfoPanel FindPlate(int provinceId) =>
        _game.Get<BattleWorldView>().troopsItems.First(item => item.provinceId == provinceId).infoPanel;

    private void Attack(int enemy)
    {
        _game.ClickMap(enemy);
        if (_game.TopWindow == "TroopsActionSelectorWidget")
            _game.Click("TroopsActionSelectorWidget/attackAction");
        _game.WaitForUser();
    }

    private void AssertThatChoiceIsBy(int source)
    {
        var choice = ControlPath.BoundsOf(_game.ControlAt("TroopsActionSelectorWidget"));
        var marker = _game.Get<Camera>().ToScreen(_game.Get<IBattle>().GetProvinceBy(source).center);
        var troops = new Rectangle((int)marker.X, (int)marker.Y, 0, 0);
        troops.Inflate(FarthestChoice, FarthestChoice);
        Assert.True(choice.IntersectsWith(troops), $"{choice} is far from its troops at {troops}");
        Assert.True(new Rectangle(0, 0, _game.Screen.Width, _game.Screen.Height).Contains(choice), $"{choice} leaves the screen");
    }

    private (int Source, int Destination) FindWayToEmptyProvince()
    {
        var battle = _game.Get<IBattle>();
        var mover = _game.Get<IUserTroopsMover>();
        foreach (var source in battle.userPlayer.army.troopsProvinces)
            foreach (var target in mover.GetTroopsPossibleDestinations(source, TroopsBranch.Land)?.provincesIds ?? [])
                if (battle.GetProvinceOwnerId(target) == France && battle.GetProvinceTroops(target) is not { empty: false })
                    return (source, target);
        throw new InvalidOperationException("France has no empty province beside its troops");
    }
}

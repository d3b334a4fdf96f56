using MapRoom.Tests.Kit;
using static MapRoom.World.MapViewCameraZoomLevel;

namespace MapRoom.Tests.Battle;

/// <summary>What is heard of the units and the replay in the real battle.</summary>
[Collection("Screens")]
public sealed class MapSoundsTests : IDisposable
{
    private const int Lisbon = 9, Rouen = 27, Lille = 36, Saarbruecken = 58, Strasbourg = 60;

    private readonly TestedGame _game = new(battle: new BattleStart("Europe1939", EuropeNation.France));

    public MapSoundsTests() => _game.WaitForBattle();

    [Theory]
    [InlineData(X1View3D, TroopsUnitType.Tanks, true)]
    [InlineData(X1View3D, TroopsUnitType.Infantry, true)]
    [InlineData(X3View2DLandscape, TroopsUnitType.Tanks, false)]
    [InlineData(X3View2DLandscape, TroopsUnitType.Infantry, false)]
    public void Marching_figures_are_heard_only_where_they_are_seen(MapViewCameraZoomLevel level, TroopsUnitType type, bool isHeard)
    {
        Zoom(level);

        OrderMarch(type);

        Assert.Equal(isHeard, _game.SoundDevice.TakeHeard().Contains(type == TroopsUnitType.Tanks ? "tanks_move" : "infantry_move"));
    }

    [Fact]
    public void An_engine_fades_when_the_camera_jumps_away_and_stops_with_the_battle()
    {
        Zoom(X1View3D);
        OrderMarch(TroopsUnitType.Tanks);
        LookAt(Lille);
        var near = _game.SoundDevice.Volume;

        LookAt(Lisbon);

        Assert.InRange(_game.SoundDevice.Volume, 0, near / 10);
        Assert.Equal(["tanks_move"], _game.SoundDevice.Loops);
        _game.Get<IGame>().LoadRegime(RegimeIds.Meta);
        _game.WaitForWindow("MainMenuWidget");
        Assert.Empty(_game.SoundDevice.Loops);
    }

    [Fact]
    public void Units_are_silent_with_sounds_off_and_heard_again_whatever_the_zoom_did_meanwhile()
    {
        Zoom(X3View2DLandscape);
        _game.Get<IAudioVolumeHandler>().SwitchSoundsVolume();
        Zoom(X1View3D);
        OrderMarch(TroopsUnitType.Tanks);
        Assert.Equal(0, _game.SoundDevice.Volume);

        _game.Get<IAudioVolumeHandler>().SwitchSoundsVolume();
        _game.Pass(0.1f);

        Assert.True(_game.SoundDevice.Volume > 0);
    }

    [Fact]
    public void An_empty_province_gets_no_figure_whose_engine_nobody_would_stop()
    {
        var battle = _game.Get<IBattle>();
        var empty = battle.userPlayer.GetAllProvinces(LandProvincesFilter.FILTER_ID)
            .First(id => battle.GetProvinceTroops(id) is not { empty: false });

        _game.Get<IBattleWorldView>().ShowTroopsMoving(empty, Lille, TroopsUnitType.Tanks, unitLevel: 1);
        _game.Pass(1);

        Assert.Empty(_game.SoundDevice.Loops);
        Assert.Null(_game.Get<BattleWorldView>().troopsItems.First(item => item.provinceId == empty).model);
    }

    [Fact]
    public void Attackers_fire_the_weapons_of_their_army()
    {
        Zoom(X1View3D);

        Order(BattleCommandType.Attack, Strasbourg, Saarbruecken, TroopsUnitType.Infantry);

        Assert.Contains("infantry_attack_allies_a", _game.SoundDevice.TakeHeard());
    }

    [Fact]
    public void A_skipped_replay_leaves_no_engine_running()
    {
        Zoom(X1View3D);
        OrderMarch(TroopsUnitType.Tanks);
        _game.Click("BattleTurnItem/applyMovesButton");
        _game.Pass(0.3f);
        Assert.NotEmpty(_game.SoundDevice.Loops);

        _game.Click("SkipMoviesClipPanelView");
        _game.WaitForUser();

        Assert.Empty(_game.SoundDevice.Loops);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_new_turn_waits_for_its_drum_unless_the_replay_was_skipped(bool isSkipped)
    {
        _game.LetOthersMove();
        if (isSkipped)
            _game.Click("SkipMoviesClipPanelView");
        _game.WaitUntil(() => !_game.PutAwayWindow() && _game.SoundDevice.TakeHeard().Contains("new_turn_start"), "the drum sounds",
            seconds: 300);

        _game.Pass(0.7f);
        var skipPanel = _game.Get<ISkipMoviesClipPanel>();
        Assert.Equal(!isSkipped, skipPanel.visible);
        _game.WaitUntil(() => !skipPanel.visible, "the drum and the clips after it have ended", seconds: 5);
    }

    [Fact]
    public void A_click_during_the_drum_ends_the_wait_for_it()
    {
        _game.LetOthersMove();
        _game.WaitUntil(() => !_game.PutAwayWindow() && _game.SoundDevice.TakeHeard().Contains("new_turn_start"), "the drum sounds",
            seconds: 300);

        _game.Click("SkipMoviesClipPanelView");
        _game.WaitUntil(() => _game.IsUserAsked() || _game.CanUserMove(), "the player can move or is asked", seconds: 0.3f);
    }

    public void Dispose() => _game.Dispose();

    private void Zoom(MapViewCameraZoomLevel level)
    {
        _game.Get<IMapViewCamera>().SetZoomLevel(level, adjustedCallback: null);
        _game.Pass(3);
    }

    private void LookAt(int provinceId)
    {
        _game.Get<IMapViewCamera>().MoveTo(_game.Get<IBattle>().GetProvinceBy(provinceId).center);
        _game.Pass(0.1f);
    }

    private void OrderMarch(TroopsUnitType type) => Order(BattleCommandType.Relocate, Lille, Rouen, type);

    private void Order(BattleCommandType command, int source, int destination, TroopsUnitType type)
    {
        var battle = _game.Get<IBattle>();
        var unit = battle.GetProvinceTroops(source)!.GetIdleUnits(TroopsBranch.Land).First(idle => idle.type == type);
        LookAt(source);
        _game.Get<IBattleCommandsQueue>().AddCommand(new BattleCommand(command, battle, source, destination, [unit]));
        _game.Pass(6);
    }
}

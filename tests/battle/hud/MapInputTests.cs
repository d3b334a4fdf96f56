using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>A mouse over a map that the camera sees from straight above: 100 pixels are one unit, provinces are 10 units wide.</summary>
public sealed class MapInputTests
{
    private const int PixelsPerUnit = 100;

    private readonly Frames _frames = new();
    private readonly InputService _mouse = new();
    private readonly Stub<IMapViewCamera> _camera = new();
    private readonly Stub<IBattleWorldView> _troops = new();
    private readonly Stub<ISelectedProvince> _selection = new();
    private readonly List<string> _diary = [];
    private readonly ReinforcementsTargetIcon _icon;
    private readonly ArrowsRenderer _arrows;
    private readonly MapInputHandler _input;
    private readonly ProvincesTouchHandler _touchHandler;
    private readonly PointedProvince _pointed;
    private readonly UserCommandsHandler _commands;
    private int _selectedId = -1;
    private TroopsBranch _selectedBranch;

    public MapInputTests()
    {
        _camera.Do(nameof(IMapViewCamera.GetTouchRay), (Vector2 screen) =>
            new MapRay(new Vector3(screen.X / PixelsPerUnit, 7, -screen.Y / PixelsPerUnit), -Vector3.UnitY));
        _camera.Do(nameof(IMapViewCamera.Drag), (Vector2 delta) => _diary.Add($"camera {delta.X:0.#}"));
        _selection.Do(nameof(ISelectedProvince.id), () => _selectedId);
        _selection.With(nameof(ISelectedProvince.CanBeChangedTo), true);
        _selection.Do(nameof(ISelectedProvince.SwitchTo),
            (int province, TroopsBranch branch) => (_selectedId, _selectedBranch) = (province, branch));
        _selection.Do(nameof(ISelectedProvince.HandleNewProvinceSelectionAttempt), (int province) => _diary.Add($"click {province}"));
        _selection.Do(nameof(ISelectedProvince.TryMoveActiveTroopsTo), (int province) => _diary.Add($"drop at {province}"));
        var grid = new Stub<IProvincesTouchGrid>().Do(nameof(IProvincesTouchGrid.GetProvinceAt), (Vector3 point) => (int)(point.X / 10));
        var map = new Stub<IMapGeneralConfig>().With(nameof(IMapGeneralConfig.terrainScale), 1).Object;
        _commands = new UserCommandsHandler(grid.Object, map);
        _pointed = new PointedProvince(grid.Object, map);
        _touchHandler = new ProvincesTouchHandler(_selection.Object, _commands, _frames.Stage);
        _touchHandler.InitializeForMapZoomLevel(MapViewCameraZoomLevel.X1View3D, 0, 0);
        _touchHandler.OnProvinceDragFinished += province => _diary.Add($"{province} put back");
        var fade = new MapLookFade(_frames.Stage, new Stub<IDevicePerformanceLevelProvider>().Object);
        var ground = new ShownGround(new WorldMap("", SmallMap.Create()), fade);
        var provinces = new Stub<IProvincesRepository>().Do(nameof(IProvincesRepository.GetProvinceBy),
            (int id) => new Stub<IProvince>().With(nameof(IProvince.center), new Vector3(10 * id + 5, 0, 0)).Object);
        _arrows = new ArrowsRenderer(provinces.Object, _frames.Stage);
        _icon = new ReinforcementsTargetIcon(_frames.Stage);
        _input = new MapInputHandler(_mouse, _camera.Object, _commands, _troops.Object, ground, _arrows, _icon, _pointed,
            new Screen(1280, 720, device: null), _frames.Stage);
    }

    [Fact]
    public void Quick_click_counts_where_the_button_is_released()
    {
        Press(995);
        Release(1005);
        Run(2);
        Assert.Equal(["click 1"], _diary);
    }

    [Fact]
    public void Click_on_a_gliding_map_means_what_it_began_on()
    {
        var glided = 0;
        _camera.Do(nameof(IMapViewCamera.currentPosition), () => new Vector3(glided, 7, 0));
        _camera.Do(nameof(IMapViewCamera.GetTouchRay), (Vector2 screen) =>
            new MapRay(new Vector3(glided + screen.X / PixelsPerUnit, 7, 0), -Vector3.UnitY));
        Press(995);
        Run();
        glided = 3;
        Release(995);
        Run();
        Assert.Equal(["click 0"], _diary);
    }

    [Fact]
    public void Plate_of_troops_stands_for_their_province()
    {
        _troops.With<Vector3?>(nameof(IBattleWorldView.FindTroopsAt), new Vector3(35, 0, 0));
        Press(100);
        Release(100);
        Run(2);
        Assert.Equal(["click 3"], _diary);
    }

    [Theory]
    [InlineData(100, 4)]
    [InlineData(200, 0)]
    public void Pointer_to_a_province_takes_clicks_for_it_where_it_is_drawn(int x, int expected)
    {
        _icon.ShowAt(Vector3.Zero, provinceCenter: new Vector3(45, 0, 0), completed: () => { });
        _icon.screenPlace = new ScreenPlace(new Vector2(110, 0), new Vector2(24, 30));
        Press(x);
        Release(x);
        Run(2);
        Assert.Equal([$"click {expected}"], _diary);
    }

    [Fact]
    public void Mark_of_a_landing_takes_clicks_for_its_province()
    {
        _arrows.AddArrow(-1, destinationProvinceId: 3, BattleCommandType.Attack);
        _arrows.activeArrows[0].screenPlace = new ScreenPlace(new Vector2(110, 0), new Vector2(20));
        Press(100);
        Release(100);
        Run(2);
        Assert.Equal(["click 3"], _diary);
    }

    [Theory]
    [InlineData(MapViewCameraZoomLevel.X3View2DLandscape, false, 2)]
    [InlineData(MapViewCameraZoomLevel.X3View2DLandscape, true, -1)]
    [InlineData(MapViewCameraZoomLevel.X4View2DPolitical, false, -1)]
    public void Pointer_lights_only_a_province_that_would_take_a_click(MapViewCameraZoomLevel level, bool isOverInterface, int expected)
    {
        MoveTo(1500);
        _camera.With(nameof(IMapViewCamera.currentZoomLevel), level);
        _mouse.IsOverInterface = isOverInterface;
        MoveTo(2500);
        Assert.Equal(expected, _pointed.id);
    }

    [Theory]
    [InlineData(MapViewCameraZoomLevel.X3View2DLandscape)]
    [InlineData(MapViewCameraZoomLevel.X5View2DDiplomatic)]
    public void Pointer_lights_only_the_provinces_that_the_player_can_choose(MapViewCameraZoomLevel level)
    {
        _camera.With(nameof(IMapViewCamera.currentZoomLevel), level);
        _pointed.choices = [1];
        MoveTo(1500);
        Assert.Equal(1, _pointed.id);
        MoveTo(2500);
        Assert.Equal(-1, _pointed.id);
    }

    [Fact]
    public void Pointer_lights_no_province_whose_clicks_are_filtered_out()
    {
        _commands.SetInputFilter(new Stub<IUserCommandsFilter>()
            .Do(nameof(IUserCommandsFilter.IsTouchUpAllowedAt), (int province) => province == 1).Object);
        MoveTo(1500);
        Assert.Equal(1, _pointed.id);
        MoveTo(2500);
        Assert.Equal(-1, _pointed.id);
    }

    [Fact]
    public void Drag_moves_the_camera_and_is_no_click()
    {
        Press(100);
        Run();
        MoveTo(300);
        MoveTo(400);
        Release(400);
        Run();
        Assert.Equal(["camera 2", "camera 1"], _diary);
        Assert.Contains(nameof(IMapViewCamera.AutoScroll), _camera.Calls);
    }

    [Theory]
    [InlineData(30, 12, 2.4f, 2.6f)]
    [InlineData(1, 300, 1, 12)]
    public void The_map_glides_on_as_fast_as_the_hand_was_and_a_jump_of_the_mouse_does_not_throw_it(
        int frames, int pixels, float slowest, float fastest)
    {
        var speed = 0f;
        _camera.Do(nameof(IMapViewCamera.AutoScroll), (Vector2 released, MapScrollFinishedDelegate _) => speed = released.X);
        Press(0);
        Run();
        for (var frame = 1; frame <= frames; frame++)
            MoveTo(frame * pixels);
        Release(frames * pixels);
        Run();
        Assert.InRange(speed, slowest, fastest);
    }

    [Fact]
    public void Held_province_gives_its_troops_to_the_hand()
    {
        _selection.With(nameof(ISelectedProvince.activeTroopsBranch), TroopsBranch.Air);
        Press(100);
        Run(26);
        MoveTo(2500);
        Release(2500);
        Run();
        Assert.Equal(["0 put back", "drop at 2"], _diary);
        Assert.Equal(TroopsBranch.Air, _selectedBranch);
    }

    [Fact]
    public void Troops_in_the_air_come_back_when_the_selection_ends()
    {
        Press(100);
        Run(26);
        _selectedId = -1;
        _selection.Raise(nameof(ISelectedProvince.OnSelectionCancelled), 0);
        Run(2);
        Release(100);
        Run();
        Assert.Equal(["0 put back"], _diary);
    }

    [Fact]
    public void Wheel_zooms_at_the_pointer_and_lets_troops_go()
    {
        Press(100);
        Run(26);
        _mouse.Turn(1);
        Run();
        Release(100);
        Run();
        Assert.Equal(["0 put back"], _diary);
        Assert.Equal(2, _camera.Calls.Count(call => call == nameof(IMapViewCamera.ZoomIn))); // the first call only starts the pinch
    }

    [Fact]
    public void Interface_keeps_its_clicks()
    {
        _mouse.IsOverInterface = true;
        Press(100);
        Run();
        _mouse.Turn(1);
        Release(100);
        Run();
        Assert.Empty(_diary);
        Assert.DoesNotContain(nameof(IMapViewCamera.ZoomIn), _camera.Calls);
    }

    [Fact]
    public void Political_map_takes_no_clicks()
    {
        _touchHandler.InitializeForMapZoomLevel(MapViewCameraZoomLevel.X4View2DPolitical, 0, 0);
        Press(100);
        Release(100);
        Run(2);
        Assert.Empty(_diary);
        Assert.Contains(nameof(ISelectedProvince.Clear), _selection.Calls);
    }

    private void Press(int x) => _mouse.Change(MouseButton.Left, isDown: true, new Vector2(x, 0));

    private void Release(int x) => _mouse.Change(MouseButton.Left, isDown: false, new Vector2(x, 0));

    private void MoveTo(int x)
    {
        _mouse.Move(new Vector2(x, 0));
        Run();
    }

    private void Run(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            _mouse.BeginFrame();
            _frames.Run(update: _input.Update);
        }
    }
}

using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class CinemaCameraTests
{
    private readonly List<string> _diary = [];
    private readonly Stub<IMapViewCamera> _map = new();
    private readonly Stub<IMapViewCameraMoveController> _move = new();
    private readonly CinemaCamera _camera;
    private MapCameraMoveToFinishedDelegate? _arrived;

    /// <summary>Province 7 stands at x = 7; what lies beyond 10 is not on the screen.</summary>
    public CinemaCameraTests()
    {
        var provinces = new Stub<IProvincesRepository>().Do(nameof(IProvincesRepository.GetProvinceBy),
            (int id) => new Stub<IProvince>().With(nameof(IProvince.center), new Vector3(id, 0, 0)).Object);
        _map.Do(nameof(IMapViewCamera.PointVisible), (Vector3 point, float _) => point.X <= 10);
        _map.Do(nameof(IMapViewCamera.MoveTo), (Vector3 target, float duration, float delay) =>
        {
            _diary.Add($"to {target.X} in {duration:0.##} after {delay}");
            return _move.Object;
        });
        _move.Do(nameof(IMapViewCameraMoveController.InvokeWhenDestinationPositionAchieved),
            (MapCameraMoveToFinishedDelegate arrived) => _arrived = arrived);
        _camera = new CinemaCamera(provinces.Object, _map.Object);
    }

    [Theory]
    [InlineData]
    [InlineData(-1)]
    [InlineData(3, 10)]
    public void Stays_when_everything_is_in_view(params int[] provinces)
    {
        Center(provinces);
        Assert.Equal(["centred"], _diary);
        Assert.False(_camera.isMoving);
    }

    [Fact]
    public void Moves_to_the_middle_of_the_provinces_and_reports_the_arrival()
    {
        Center(-1, 10, 30);
        Assert.Equal(["to 20 in 1 after 1"], _diary);
        _arrived!();
        Assert.Equal("centred", _diary[^1]);
        Assert.False(_camera.isMoving);
    }

    [Fact]
    public void Jump_leads_to_the_same_place_at_once()
    {
        _map.Do(nameof(IMapViewCamera.MoveTo), (Vector3 target) => _diary.Add($"at {target.X}"));
        _camera.JumpTo([10, 30]);
        _camera.JumpTo([3]);
        Assert.Equal(["at 20"], _diary);
    }

    [Fact]
    public void New_move_first_ends_the_old_one()
    {
        Center(30);
        Center(40);
        Assert.Equal(["to 30 in 1.5 after 1", "centred", "to 40 in 2 after 1"], _diary);
        Assert.Contains(nameof(IMapViewCameraMoveController.InterruptMove), _move.Calls);
    }

    [Theory]
    [InlineData(MapViewCameraZoomLevel.X1View3D, false)]
    [InlineData(MapViewCameraZoomLevel.X3View2DLandscape, false)]
    [InlineData(MapViewCameraZoomLevel.X5View2DDiplomatic, true)]
    public void Comes_back_from_the_levels_without_troops(MapViewCameraZoomLevel level, bool zooms)
    {
        var current = level;
        _map.Do(nameof(IMapViewCamera.currentZoomLevel), () => current);
        _map.Do(nameof(IMapViewCamera.SetZoomLevel), (MapViewCameraZoomLevel desired, MapCameraZoomAdjustedDelegate done) =>
        {
            current = desired;
            done();
        });
        MapViewCameraZoomLevel? adjusted = null;
        _camera.AdjustZoomLevel(reached => adjusted = reached);
        Assert.Equal(zooms ? MapViewCameraZoomLevel.X3View2DLandscape : level, adjusted);
    }

    private void Center(params int[] provinces) => _camera.CenterCameraAt(provinces, () => _diary.Add("centred"));
}

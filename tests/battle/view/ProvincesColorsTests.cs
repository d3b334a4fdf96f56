using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class ProvincesColorsTests
{
    private static readonly Rgba Red = new(1, 0, 0), Marked = new(0, 1, 0, 0.5f);

    private readonly Store _store = new();
    private readonly ProvincesColorsRepository _repository;
    private readonly ProvincesColorScheme _scheme;
    private readonly Dictionary<int, Rgba> _shown = [];

    public ProvincesColorsTests()
    {
        _repository = Create();
        _scheme = new ProvincesColorScheme(_repository);
        _scheme.OnProvincesColorChanged += colors =>
        {
            foreach (var (province, color) in colors)
                _shown[province] = color;
        };
        _repository.UpdateProvinceColor(Place.RedPort, Red);
    }

    [Fact]
    public void Owners_colours_are_strong_on_the_political_map_and_clear_on_the_landscape()
    {
        Assert.Equal(0, _shown[Place.RedPort].A);
        Zoom(MapViewCameraZoomLevel.X3View2DLandscape, MapViewCameraZoomLevel.X4View2DPolitical);
        Assert.Equal(Red, _shown[Place.RedPort]);
        Zoom(MapViewCameraZoomLevel.X4View2DPolitical, MapViewCameraZoomLevel.X3View2DLandscape);
        Assert.Equal(0, _shown[Place.RedPort].A);
    }

    [Fact]
    public void Switched_colours_are_remembered_and_leave_the_political_map_as_it_is()
    {
        Zoom(MapViewCameraZoomLevel.X3View2DLandscape, MapViewCameraZoomLevel.X4View2DPolitical);
        _repository.SwitchOrdinaryProvincesColorsAlpha();
        Assert.Equal(Red, _shown[Place.RedPort]);

        Zoom(MapViewCameraZoomLevel.X4View2DPolitical, MapViewCameraZoomLevel.X3View2DLandscape);
        Assert.Equal(0.2f, _shown[Place.RedPort].A);
        Assert.True(Create().useSolidOrdinaryColorForProvinces);
    }

    [Fact]
    public void A_mark_goes_back_to_the_colour_in_use()
    {
        Zoom(MapViewCameraZoomLevel.X3View2DLandscape, MapViewCameraZoomLevel.X4View2DPolitical);
        _scheme.SetProvincesColors([Place.RedPort, Place.WestSea], Marked);
        Assert.Equal((Marked, Marked), (_shown[Place.RedPort], _shown[Place.WestSea]));

        _scheme.ResetProvincesColors([Place.RedPort, Place.WestSea]);
        Assert.Equal((Red, Rgba.Clear), (_shown[Place.RedPort], _shown[Place.WestSea]));
    }

    private ProvincesColorsRepository Create() => new(SmallMap.Create().provinces, new Stub<IGeneralGameConfig>().Object, _store);

    private void Zoom(MapViewCameraZoomLevel from, MapViewCameraZoomLevel to) => _repository.SyncWithMapCameraZoom(to, from, 0, 90);
}

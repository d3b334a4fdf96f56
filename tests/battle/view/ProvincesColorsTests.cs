using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class ProvincesColorsTests
{
    private static readonly Rgba Red = new(1, 0, 0), Blue = new(0, 0, 1), Marked = new(0, 1, 0, 0.5f);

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

    [Fact]
    public void Marks_outlast_a_zoom_and_new_colours_below_them()
    {
        _scheme.SetProvinceColor(Place.RedPort, Marked);

        Zoom(MapViewCameraZoomLevel.X3View2DLandscape, MapViewCameraZoomLevel.X4View2DPolitical);
        _repository.SwitchOrdinaryProvincesColorsAlpha();
        _repository.UpdateProvinceColor(Place.RedPort, Blue);
        Assert.Equal((Marked, Marked), (_shown[Place.RedPort], _scheme.GetMark(Place.RedPort)));

        _scheme.ResetProvinceColor(Place.RedPort);
        Assert.Equal((Blue, Rgba.Clear), (_shown[Place.RedPort], _scheme.GetMark(Place.RedPort)));
    }

    [Fact]
    public void A_province_to_look_at_shines_and_is_no_destination()
    {
        _scheme.SetProvinceColor(Place.RedPort, Marked);
        _scheme.SetProvinceColor(Place.RedCapital, IProvincesColorScheme.FullProvinceColor);
        _scheme.SetProvinceColor(Place.RedBorder, IProvincesColorScheme.Light(brightness: 0.75f));
        _scheme.SetProvinceColor(Place.BluePort, Marked);

        var marked = MarkedProvinces.Find(SmallMap.Create().provinces, _scheme, selectedProvince: Place.BluePort);

        Assert.Equal([Place.RedPort, Place.RedCapital], marked.Destinations.Order());
        Assert.Equal([Place.RedPort], marked.Open);
        Assert.Equal([Place.RedBorder], marked.Shining);
        Assert.Equal(0.5f, marked.Shine);
    }

    private ProvincesColorsRepository Create() => new(SmallMap.Create().provinces, new Stub<IGeneralGameConfig>().Object, _store);

    private void Zoom(MapViewCameraZoomLevel from, MapViewCameraZoomLevel to) => _repository.SyncWithMapCameraZoom(to, from, 0, 90);
}

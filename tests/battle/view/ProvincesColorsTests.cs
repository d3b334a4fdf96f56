using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class ProvincesColorsTests
{
    private static readonly Rgba Red = new(1, 0, 0);

    private readonly Store _store = new();

    [Fact]
    public void A_new_owners_colour_is_reported_with_the_province_to_repaint()
    {
        var colors = Create();
        var repainted = new List<(int, Rgba)>();
        colors.OnMapViewChanged += rects => repainted.Add((rects[0].provinceId, colors.GetProvinceOwnerColor(rects[0].provinceId)));

        colors.UpdateProvinceColor(Place.RedPort, Red);

        Assert.Equal([(Place.RedPort, Red)], repainted);
    }

    [Fact]
    public void Colours_in_the_near_levels_stay_switched_on()
    {
        Create().SwitchOrdinaryProvincesColorsAlpha();

        Assert.True(Create().useSolidOrdinaryColorForProvinces);
    }

    private ProvincesColorsRepository Create() => new(SmallMap.Create().rects, new Stub<IGeneralGameConfig>().Object, _store);
}

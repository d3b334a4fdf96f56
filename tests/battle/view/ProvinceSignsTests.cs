using MapRoom.Tests.Kit;
using Sign = MapRoom.BattleView.ProvincePropertyType;

namespace MapRoom.Tests.Battle;

public sealed class ProvinceSignsTests
{
    [Theory]
    [InlineData(new[] { Sign.Capital, Sign.Key, Sign.Port }, new[] { Sign.Capital })]
    [InlineData(new[] { Sign.Key, Sign.Airfield }, new[] { Sign.Key })]
    [InlineData(new[] { Sign.Armed, Sign.Port }, new Sign[0])]
    public void The_political_map_shows_one_sign_at_most_and_the_landscape_all(Sign[] signs, Sign[] political)
    {
        var icons = new ProvinceIconsRenderer();
        foreach (var sign in signs)
            icons.ShowIconAt(provinceId: 1, sign, show: true);

        icons.ShowForZoomLevel(MapViewCameraZoomLevel.X4View2DPolitical);
        Assert.Equal(political, signs.Where(sign => icons.ShowsIcon(provinceId: 1, sign)));
        icons.ShowForZoomLevel(MapViewCameraZoomLevel.X3View2DLandscape);
        Assert.Equal(signs.Length, icons.CountSigns(provinceId: 1));
    }

    [Fact]
    public void No_letter_of_a_name_stays_small_in_capitals()
    {
        var names = Json.Read<ProvincesLocalizationConfig>(new ContentFolder(Folders.Content), "configs/map/europe/localization").provinces;

        Assert.All(names, static name => Assert.DoesNotContain((name.english + name.russian).ToCapitals(), char.IsLower));
    }
}

using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A province's name with its place among the scenery, and where its troops stand on the flat map.</summary>
public readonly record struct ProvinceName(int ProvinceId, string Text, Vector2 Near, float NearSize, Vector3 Troops, bool IsSpecial)
{
    /// <summary>In the language with which the battle began.</summary>
    public static List<ProvinceName> PlaceAll(WorldMap map, ProvincesNamesLayout layout, MapPictureServices services)
    {
        var isRussian = services.language.currentLanguageCode == "ru";
        var names = new List<ProvinceName>();
        foreach (var place in layout.provinces)
            if (map.provincesConfig.GetProvinceDataBy(place.provinceId) is { } province)
                names.Add(new ProvinceName(
                    place.provinceId,
                    services.localizator.GetProvinceName(place.provinceId).ToCapitals(),
                    (isRussian ? place.ruPosition : place.enPosition) * map.generalConfig.terrainScale,
                    isRussian ? place.ruSize : place.enSize,
                    province.center with { Y = 0 },
                    services.provincesNames.IsAtSpecialLayer(place.provinceId)));
        return names;
    }
}

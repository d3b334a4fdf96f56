using System.Numerics;

namespace MapRoom.ContentCheck;

/// <summary>In the near levels, does each name keep off its neighbours' land, lie by its town and stay clear of all troops?</summary>
public sealed class NamesLieInTheirProvinces : IContentCheck
{
    private static readonly string[] Settlements = ["city", "town", "village"];

    public void Run(Pack pack, Faults faults)
    {
        foreach (var (mapName, map) in pack.Maps)
        {
            var names = pack.Get<ProvincesLocalizationConfig>($"configs/map/{mapName}/localization").provinces.ToLookup(name => name.id);
            var towns = FindTowns(pack.Get<DecalsLayoutParameters>($"configs/map/{mapName}/decals_layout"), map);
            var address = $"map/{mapName}/names";
            var scale = map.Data.general.terrainScale;
            foreach (var place in pack.Get<ProvincesNamesLayout>(address).provinces.Where(place => map.Land.Contains(place.provinceId)))
                foreach (var name in names[place.provinceId].Where(name => name.english != "" && name.russian != ""))
                {
                    Check(new(place.enPosition * scale, name.english.Length, place.enSize), name.english);
                    Check(new(place.ruPosition * scale, name.russian.Length, place.ruSize), name.russian);

                    void Check(NameFootprint footprint, string text) =>
                        CheckName(footprint, name.id, map, towns[name.id], faults.In(address).At($"province {name.id}").At($"«{text}»"));
                }
        }
    }

    private static void CheckName(NameFootprint name, int province, BakedMap map, IEnumerable<Vector2> towns, Faults faults)
    {
        var below = name.spine.Select(letter => ProvinceAt(letter, map)).ToHashSet();
        foreach (var other in below.Where(other => other != province && !map.Seas.Contains(other)))
            faults.Add($"reaches into province {other}; shorten the name or bake the map again");
        foreach (var other in map.Provinces.Where(other => name.IsHiddenBy(TroopsOf(other), map.Data.terrain)))
            faults.Add($"lies under the troops of province {other.provinceId}; bake the map again");
        faults.Expect(towns.Any(town => name.DistanceTo(town) <= NameFootprint.TownReach), "has no town beside it; bake the map again");
    }

    private static ILookup<int, Vector2> FindTowns(DecalsLayoutParameters layout, BakedMap map) => layout.decalSets
        .SelectMany(set => set.decalLayouts)
        .Where(decal => Settlements.Contains(decal.decalTemplateKeyName.Split('_')[0]))
        .Select(decal => new Vector2(decal.decalLocalPosition[0], decal.decalLocalPosition[2]))
        .ToLookup(place => ProvinceAt(place, map));

    private static Vector3 TroopsOf(ProvinceData province) => province.provinceObjectsLayout.troopsIconsLocation.object3dModePosition;

    private static int ProvinceAt(Vector2 place, BakedMap map) =>
        map.Data.touchGrid.GetProvinceAt(new Vector3(place.X, 0, place.Y) / map.Data.general.terrainScale);
}

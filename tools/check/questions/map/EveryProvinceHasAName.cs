/*
 * Compares the provinces of each map with its table of names and its layout of name places. The
 * key of the map forms part of both addresses, and only the ids of its provinces are passed on.
 */
using MapRoom.Framework;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each province have one name in each language, and a place for it?</summary>
public sealed class EveryProvinceHasAName : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) => pack.Maps.SelectMany(map => FindFaults(pack, map.Key, Array.ConvertAll(map.Value.Provinces, province => province.provinceId)));

    private static IEnumerable<string> FindFaults(Pack pack, string map, int[] provinces)
    {
        var address = $"configs/map/{map}/localization";
        var names = pack.Get<ProvincesLocalizationConfig>(address).provinces;
        var places = pack.Get<ProvincesNamesLayout>($"map/{map}/names").provinces;
        // Each language is searched for repeated names separately, so a name may be the same in
        // English and Russian but not shared by two provinces in one language.
        return
        [
            .. Find.Differences("the province", provinces, Array.ConvertAll(names, name => name.id), $"{address}.json"),
            .. Find.Differences("the province", provinces, Array.ConvertAll(places, place => place.provinceId), $"map/{map}/names.json"),
            .. Find.Repeated("the name", names.Select(name => name.english), $"{address}.json"),
            .. Find.Repeated("the name", names.Select(name => name.russian), $"{address}.json"),
            .. from name in names where name.english == "" || name.russian == "" select $"{address}.json: province {name.id} has no name in one language",
        ];
    }
}

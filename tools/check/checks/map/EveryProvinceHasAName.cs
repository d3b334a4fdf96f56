namespace MapRoom.ContentCheck;

/// <summary>Does each province have one name in each language, and a place for it?</summary>
public sealed class EveryProvinceHasAName : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var (name, map) in pack.Maps)
        {
            var names = $"configs/map/{name}/localization";
            var places = $"map/{name}/names";
            Check(pack.Get<ProvincesLocalizationConfig>(names).provinces, map, faults.In(names));
            faults.In(places)
                .Exactly("province", pack.Get<ProvincesNamesLayout>(places).provinces.Select(place => place.provinceId), map.Ids);
        }
    }

    private static void Check(ProvinceLocalizationParameters[] names, BakedMap map, Faults faults)
    {
        faults.Exactly("province", names.Select(name => name.id), map.Ids);
        faults.Once("name", names.Select(name => name.english));
        faults.Once("name", names.Select(name => name.russian));
        foreach (var name in names)
            faults.At($"province {name.id}").Expect(name.english != "" && name.russian != "", "has no name in one language");
    }
}

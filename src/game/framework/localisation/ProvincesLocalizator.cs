using MapRoom.Meta;

namespace MapRoom.Framework;

public sealed class ProvincesLocalizator(IAssetsContainer assetsContainer, IGameLanguage language)
    : AsyncDataInitializer, IProvincesLocalizator
{
    private readonly Dictionary<int, ProvinceLocalizationParameters> _provinces = [];

    public string GetProvinceName(int provinceId)
    {
        var province = _provinces[provinceId];
        return language.currentLanguageCode == "ru" ? province.russian : province.english;
    }

    public override IEnumerator LoadData()
    {
        var maps = assetsContainer.LoadAssetAsync<MapsParameters>("configs/maps");
        yield return maps;
        foreach (var map in maps.Demand().maps)
            if (map.available)
                yield return LoadNames(map.name);
    }

    private IEnumerator LoadNames(string mapName)
    {
        var names = assetsContainer.LoadAssetAsync<ProvincesLocalizationConfig>($"configs/map/{mapName.ToLowerInvariant()}/localization");
        yield return names;
        foreach (var province in names.Demand().provinces)
            _provinces.Add(province.id, province);
    }
}

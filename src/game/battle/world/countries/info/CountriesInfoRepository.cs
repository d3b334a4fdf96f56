namespace MapRoom.World;

public sealed class CountriesInfoRepository : AsyncDataInitializer<IAssetsContainer, IPassiveAbilitiesLocalizator>, ICountriesInfoRepository
{
    private const string IconsAddress = "graphics/atlas/countries_key_features";

    private readonly Dictionary<int, IPassiveAbility[]> _uniqueAbilities = [];
    private readonly Dictionary<int, IPassiveAbility[]> _ordinaryAbilities = [];
    private readonly Dictionary<int, CountryKeyFeature[]> _keyFeatures = [];
    private int[] _experiencePerLevel = [];

    public int GetMaxLevelFor(int countryId) => AllAbilitiesOf(countryId).Select(ability => ability.unlockLevel).DefaultIfEmpty().Max();

    public IPassiveAbility? GetUniquePassiveAbilityAt(int countryId, int index) =>
        _uniqueAbilities.GetValueOrDefault(countryId, []).ElementAtOrDefault(index);

    public int GetUniqiePassiveAbilitiesAmount(int countryId) => _uniqueAbilities.GetValueOrDefault(countryId, []).Length;

    public IReadOnlyList<IPassiveAbility>? GetPassiveAbilitiesFor(int countryId) => _ordinaryAbilities.GetValueOrDefault(countryId);

    public IPassiveAbility? GetPassiveAbilityForLevel(int countryId, int level) =>
        AllAbilitiesOf(countryId).FirstOrDefault(ability => ability.unlockLevel == level);

    public IReadOnlyList<Sprite> GetKeyFeaturesIconsFor(int countryId) =>
        Array.ConvertAll(_keyFeatures[countryId], feature => feature.icon);

    public string GetKeyFeatureDescriptionId(int countryId, int keyFeatureIndex) => _keyFeatures[countryId][keyFeatureIndex].descriptionId;

    public int GetExperienceForLevel(int level) => _experiencePerLevel[level - 1];

    public override IEnumerator LoadData(IAssetsContainer assets, IPassiveAbilitiesLocalizator localizator)
    {
        var abilities = assets.LoadAssetAsync<CountriesPassiveAbilitiesConfig>("configs/countries_passive_abilities");
        var features = assets.LoadAssetAsync<CountriesKeyFeaturesConfig>("configs/countries_key_features");
        var icons = assets.LoadAssetAsync<Sprite[]>(IconsAddress);
        var levels = assets.LoadAssetAsync<CountriesLevelsConfig>("configs/countries_levels");
        yield return abilities;
        yield return features;
        yield return icons;
        yield return levels;
        foreach (var country in abilities.Demand().countriesPassiveAbilities)
        {
            _uniqueAbilities.Add(country.countryId, Create(country.uniquePassiveAbilities, localizator));
            _ordinaryAbilities.Add(country.countryId, Create(country.passiveAbilities, localizator));
        }
        foreach (var country in features.Demand().countriesKeyFeatures)
            _keyFeatures.Add(country.countryId, Array.ConvertAll(country.keyFeatures, feature => Create(feature, icons.Demand())));
        _experiencePerLevel = levels.Demand().experience;
    }

    private static IPassiveAbility[] Create(PassiveAbilityParameters[] abilities, IPassiveAbilitiesLocalizator localizator) =>
    [
        .. abilities.Select(ability => new PassiveAbility(
            localizator.Localize(ability.passiveAbilityDescriptionId, ability.effects), ability.unlockLevel, ability.effects)),
    ];

    private static CountryKeyFeature Create(KeyFeatureParameters feature, Sprite[] icons) => new(
        icons.FindSprite(feature.iconName)
            ?? throw new InvalidDataException($"'{IconsAddress}' lacks the sprite «{feature.iconName}». Add it."),
        feature.descriptionId);

    private IEnumerable<IPassiveAbility> AllAbilitiesOf(int countryId) =>
        _uniqueAbilities.GetValueOrDefault(countryId, []).Concat(_ordinaryAbilities.GetValueOrDefault(countryId, []));

    private sealed record CountryKeyFeature(Sprite icon, string descriptionId);
}

namespace MapRoom.World;

public sealed class CountriesRepository(IAssetsContainer assetsContainer) : AsyncDataInitializer<IInterpreter>, ICountriesRepository
{
    private ICountry?[] _countries = [];
    private IAssetEntity<Sprite[]>? _flags;

    public int countriesTotal => _countries.Length;

    public int guerrillaCountryId => 100;

    public int neutralCountryId => 0;

    public int oceanCountryId => 1;

    public ICountry? GetCountryBy(int countryId) => countryId < _countries.Length ? _countries[countryId] : null;

    public override IEnumerator LoadData(IInterpreter interpreter)
    {
        var config = assetsContainer.LoadAssetAsync<CountriesConfig>("configs/countries");
        yield return config;
        var settings = config.Demand().countries;
        _flags = assetsContainer.LoadAssetAsync<Sprite[]>("graphics/atlas/flags");
        yield return _flags;
        _countries = new ICountry?[settings.Max(static country => country.id) + 1];
        foreach (var country in settings)
            _countries[country.id] = new Country(country, interpreter.Translate(country.countryNameId), FindFlags(country.flagSpriteName));
    }

    private Sprite?[] FindFlags(string suffix) => Array.ConvertAll(Enum.GetValues<CountryFlag>(),
        kind => _flags?.obj.FindSprite($"{kind.ToString().ToLowerInvariant()}-{suffix}"));
}

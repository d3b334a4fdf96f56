namespace MapRoom.Playback;

/// <summary>Countries and provinces as the news call them, in the current language.</summary>
public sealed class NewsNames(ICountriesRepository countries, IProvincesLocalizator provincesLocalizator, IInterpreter interpreter)
    : BaseObject
{
    private const string Separator = ", ";

    public string OfCountry(int countryId) => interpreter.Translate(countries.GetCountryBy(countryId)!.nameLocalizationId);

    public string OfCountries(IEnumerable<int> countriesIds) => string.Join(Separator, countriesIds.Select(OfCountry));

    public string OfProvince(int provinceId) => provincesLocalizator.GetProvinceName(provinceId);

    public string OfProvinces(IEnumerable<int> provincesIds) => string.Join(Separator, provincesIds.Select(OfProvince));

    public string OfUserCapital(int provinceId) => $"{OfProvince(provinceId)} {interpreter.Translate("events/ID_CAPITAL_ADDITION")}";

    public string OfCapital(int provinceId, int countryId) =>
        $"{OfProvince(provinceId)} {Compose("events/ID_CAPITAL_ADDITION_WITH_COUNTRY_NAME", OfCountry(countryId))}";

    /// <summary>A sentence to add to the news of an alliance; nothing when there are none.</summary>
    public string OfNewEnemies(int[] countriesIds) =>
        countriesIds.Length == 0 ? "" : Compose("notifications/ID_COUNTRYJOINUSERALLIANCE_WARS", OfCountries(countriesIds));

    /// <summary>A sentence to add to the news of a lost province, which stands among many others after a bad turn.</summary>
    public string OfLostGoal(bool isGoal) => isGoal ? interpreter.Translate("notifications/ID_USERLOSTPROVINCE_GOAL") : "";

    private string Compose(string term, object value) => string.Format(CultureInfo.InvariantCulture, interpreter.Translate(term), value);
}

/*
 * Shows the level-up window for a country and calls back once it is closed. ApplyResults keeps the
 * callback and fills the view; the view's OnClosed, or the otherwise branch of the window, leads
 * to Close, which lets the caller go on.
 */
namespace MapRoom.Meta;

public sealed class CountryLevelUpConfirmation : BaseObject, ICountryLevelUpConfirmation, IDisposable
{
    private readonly ICountriesRepository _countries;
    private readonly ICountriesInfoRepository _countriesInfo;
    private readonly LazyWindow<ICountryLevelUpConfirmationView> _window;
    /// <summary>
    /// Holds one callback at a time, so the next ApplyResults has to wait until the window was
    /// closed; an earlier callback would be replaced.
    /// </summary>
    private CountryLevelUpCompletedDelegate? _appliedCallback;

    public CountryLevelUpConfirmation(IGuiWidgetLoader widgetLoader, ICountriesRepository countries, ICountriesInfoRepository countriesInfo)
    {
        (_countries, _countriesInfo) = (countries, countriesInfo);
        _window = new(widgetLoader, "prefabs/ui/widget/country_level_up", view => view.OnClosed += _ => Close());
    }

    public void ApplyResults(int countryId, int newLevel, CountryLevelUpCompletedDelegate appliedCallback)
    {
        _appliedCallback = appliedCallback;
        // The id must belong to a country in the repository, as its flag and name are read right
        // away.
        var country = _countries.GetCountryBy(countryId)!;
        var ability = _countriesInfo.GetPassiveAbilityForLevel(countryId, newLevel)?.description ?? "";
        var info = new CountryLevelUpInfo(country.GetFlag(CountryFlag.Ordinary), country.localizedName, newLevel, ability);
        _window.Use(view => view.FillWith(info), otherwise: Close);
    }

    public void Dispose() => _window.Dispose();

    private void Close()
    {
        // The field is cleared before the call, so that a callback may start the next level-up and
        // set its own, and a repeated close calls nothing.
        var callback = _appliedCallback;
        _appliedCallback = null;
        callback?.Invoke();
    }

    private sealed record CountryLevelUpInfo(Sprite? countryFlag, string countryName, int level, string abilityDescription)
        : ICountryLevelUpInfo;
}

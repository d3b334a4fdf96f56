namespace MapRoom.World;

/// <summary>Puts a country's page together. Its progress comes from the profile in the menus and from the battle in a battle.</summary>
public abstract class BaseCountryInfoModel(ICountriesRepository countries, ICountriesInfoRepository countriesInfo)
    : BaseObject, IBaseCountryInfoModel
{
    protected ICountriesInfoRepository countriesInfo { get; } = countriesInfo;

    public ICountryDetailedInfo GetMainInfoFor(int countryId)
    {
        var country = countries.GetCountryBy(countryId)!;
        var level = GetCountryLevel(countryId);
        var hasNextLevel = level < countriesInfo.GetMaxLevelFor(countryId);
        var abilities = countriesInfo.GetPassiveAbilitiesFor(countryId) ?? [];
        return new CountryDetailedInfo(
            country.nameLocalizationId, country.GetFlag(CountryFlag.Corner), level, GetCountryExperience(countryId),
            hasNextLevel ? countriesInfo.GetExperienceForLevel(level + 1) : ICountryDetailedInfo.NoNextLevel,
            countriesInfo.GetKeyFeaturesIconsFor(countryId),
            countriesInfo.GetUniquePassiveAbilityAt(countryId, GetChosenUniqieAbilityIndex(countryId))?.description ?? "",
            [.. abilities.Select(ability => new CountryPassiveAbilityInfo(ability.description, isLocked: level < ability.unlockLevel))]);
    }

    public string GetKeyFeatureDescriptionId(int countryId, int keyFeatureIndex) =>
        countriesInfo.GetKeyFeatureDescriptionId(countryId, keyFeatureIndex);

    protected abstract int GetCountryLevel(int countryId);

    protected abstract int GetChosenUniqieAbilityIndex(int countryId);

    protected abstract int GetCountryExperience(int countryId);

    private sealed record CountryPassiveAbilityInfo(string description, bool isLocked) : ICountryPassiveAbilityInfo;
}

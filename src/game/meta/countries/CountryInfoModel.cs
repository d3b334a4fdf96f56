/*
 * Gives the country page the player's level, experience and chosen unique ability from the
 * profile, and moves that choice on to the next unlocked ability.
 */
using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class CountryInfoModel(ICountriesRepository countries, ICountriesInfoRepository info, IProfile profile)
    : BaseCountryInfoModel(countries, info), ICountryInfoModel
{
    public event UniquePassiveAbilityChangedDelegate? OnUniquePassiveAbilityChanged;

    public void TryChangeUniquePassiveAbility(int countryId)
    {
        var chosen = GetChosenUniqieAbilityIndex(countryId);
        var all = Enumerable.Range(0, countriesInfo.GetUniqiePassiveAbilitiesAmount(countryId)).ToArray();
        // Takes the indexes after the chosen one, then those before it, so the search wraps round
        // without the current choice. With four abilities and index 1 chosen the order is 2, 3, 0.
        foreach (var index in all.Where(index => index > chosen).Concat(all.Where(index => index < chosen)))
        {
            var ability = countriesInfo.GetUniquePassiveAbilityAt(countryId, index)!;
            // Abilities above the country's level are skipped. If none is left, the choice stays
            // and no event is raised.
            if (ability.unlockLevel > GetCountryLevel(countryId))
                continue;
            profile.SetChosenUniquePassiveAbilityFor(countryId, index);
            OnUniquePassiveAbilityChanged?.Invoke(ability.description);
            return;
        }
    }

    protected override int GetCountryLevel(int countryId) => profile.GetCountryLevel(countryId);

    protected override int GetChosenUniqieAbilityIndex(int countryId) => profile.GetChosenUniquePassiveAbilityFor(countryId);

    protected override int GetCountryExperience(int countryId) => profile.GetCountryExperience(countryId);
}

using MapRoom.Diplomacy;
using MapRoom.Hud;

namespace MapRoom.Economy;

public sealed class FullCountryInfoModel(
    ICountriesRepository countries, ICountriesInfoRepository info, ICountriesStatisticsInfoProvider statistics,
    ICountriesRelationsProvider relations, ICountriesBattleInfoProvider battleInfo)
    : BaseCountryInfoModel(countries, info), IFullCountryInfoModel
{
    public ICountryStatisticsInfo GetStatisticsInfoFor(int countryId) => statistics.GetStatisticsInfoFor(countryId);

    public ICountryDiplomacyRelationsInfo GetDiplomacyRelationsInfoFor(int countryId)
    {
        var country = relations.GetCountryDiplomacy(countryId);
        var enemies = country.alliance.allianceEnemies.SelectMany(enemy => enemy.allianceParticipants);
        return new CountryDiplomacyRelationsInfo(
            allyGroup: Describe(country.alliance.allianceParticipants.Where(id => id != countryId)),
            warGroup: Describe(enemies.Where(id => !country.IsInTruceWith(id))),
            truceGroup: Describe(country.truceCountries));
    }

    protected override int GetCountryLevel(int countryId) => battleInfo.GetLevelFor(countryId);

    protected override int GetChosenUniqieAbilityIndex(int countryId) => battleInfo.GetChosenUniqieAbilityIndex(countryId);

    protected override int GetCountryExperience(int countryId) => battleInfo.GetCountryExperience(countryId);

    private ICountryShortInfo[] Describe(IEnumerable<int> countriesIds) =>
    [
        .. countriesIds.Select(id => relations.GetCountryDiplomacy(id).country)
            .Select(country => new CountryShortInfo(country.GetFlag(CountryFlag.Ordinary), country.nameLocalizationId)),
    ];

    private sealed record CountryShortInfo(Sprite? countryFlag, string countryNameId) : ICountryShortInfo;
}

using MapRoom.Diplomacy;

namespace MapRoom.World;

public sealed class ProvinceInfoAccessCountryRelationsValidator(
    ICountriesRelationsProvider relations, ICountriesRepository countriesRepository)
    : BaseObject, IProvinceInfoAccessCountryRelationsValidator
{
    public bool CanAccessEachOtherTroopsInfo(int countryId1, int countryId2) => IsCountry(countryId1) && IsCountry(countryId2)
        && relations.GetCountriesRelations(countryId1, countryId2, includeDestroyedCountries: false) == CountriesRelations.Ally;

    private bool IsCountry(int id) => id != countriesRepository.neutralCountryId && id != countriesRepository.oceanCountryId;
}

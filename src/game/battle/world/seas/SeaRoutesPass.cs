using MapRoom.Diplomacy;

namespace MapRoom.World;

/// <summary>Open to all but the enemies of the province's owner, as things stand when asked.</summary>
internal sealed class SeaRoutesPass(int ownerCountryId, ICountriesRelationsProvider countriesRelations) : BaseObject, ISeaRoutesPass
{
    public bool AvailableFor(int countryId) => ownerCountryId < 0 || countryId == ownerCountryId
        || countriesRelations.GetCountriesRelations(ownerCountryId, countryId,
            includeDestroyedCountries: false) != CountriesRelations.Enemy;
}

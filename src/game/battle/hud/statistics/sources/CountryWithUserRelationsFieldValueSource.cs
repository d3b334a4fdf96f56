using MapRoom.Diplomacy;

namespace MapRoom.Hud;

public sealed class CountryWithUserRelationsFieldValueSource(ICountriesRelationsProvider relations) : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info) =>
        info.withUserCountryRelations = relations.GetCountriesRelations(relations.userCountryId, player.country.id,
            includeDestroyedCountries: false);
}

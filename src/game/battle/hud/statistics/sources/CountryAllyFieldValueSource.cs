using MapRoom.Diplomacy;

namespace MapRoom.Hud;

public sealed class CountryAllyFieldValueSource(ICountriesRelationsProvider relations) : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info) =>
        info.allyIndex = relations.GetAllianceWith(player.country.id).index;
}

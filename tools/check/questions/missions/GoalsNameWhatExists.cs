using MapRoom.Missions;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Do goals name provinces on land, countries that play, and filters that exist?</summary>
public sealed class GoalsNameWhatExists : IQuestion
{
    private static readonly string[] Filters = [LandProvincesFilter.FILTER_ID, KeyProvincesFilter.FILTER_ID];

    public IEnumerable<string> FindFaults(Pack pack) => pack.Goals.Where(goal => !goal.IsGroup).SelectMany(FindFaults);

    private static IEnumerable<string> FindFaults(Goal goal)
    {
        var (provinces, countries, filter) = Read(goal.Parameters);
        return
        [
            .. Find.Unknown("land province", provinces.Select(province => (province, goal.Place)), goal.Scenario.Map.Land),
            .. Find.Unknown("country with land", countries.Select(country => (country, goal.Place)), goal.Scenario.Players),
            .. filter == null ? [] : Find.Unknown("province filter", [(filter, goal.Place)], Filters),
        ];
    }

    private static (int[] Provinces, int[] Countries, string? Filter) Read(object parameters) => parameters switch
    {
        DestroyCountriesTaskParameters it => ([], it.countriesIds ?? [], null),
        CaptureProvincesTaskParameters it => (it.provincesIds ?? [], [], it.provincesFilter),
        OccupyProvincesParameters it => (it.provincesIds, [], null),
        HoldOutParameters it => ([], [it.countryId], null),
        DestroyDivisionsParameters it => ([], it.countryId is { } country ? [country] : [], null),
        DecreaseCountryProvincesParameters it => ([], [it.countryId], it.provincesFilter),
        CountryLostProvincesParameters it => (it.provincesIds ?? [], [it.countryId], it.provincesFilter),
        DiplomacyActionTaskParameters it => ([], it.countryId is { } country ? [country] : [], null),
        _ => ([], [], null),
    };
}

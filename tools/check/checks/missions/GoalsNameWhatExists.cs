namespace MapRoom.ContentCheck;

/// <summary>Do goals name provinces on land, countries that play, and filters that exist?</summary>
public sealed class GoalsNameWhatExists : IContentCheck
{
    private static readonly string[] Filters = [LandProvincesFilter.FILTER_ID, KeyProvincesFilter.FILTER_ID];

    public void Run(Pack pack, Faults faults)
    {
        foreach (var goal in pack.Goals.Where(goal => !goal.IsGroup))
        {
            var (provinces, countries, filter) = Read(goal.Parameters);
            var here = goal.FaultsIn(faults);
            here.Known("land province", provinces, goal.Scenario.Map.Land);
            here.Known("country with land", countries, goal.Scenario.Players);
            here.Known("province filter", filter ?? Filters[0], Filters);
        }
    }

    private static (int[] Provinces, int[] Countries, string? Filter) Read(object parameters) => parameters switch
    {
        DestroyCountriesTaskParameters it => ([], it.countriesIds ?? [], null),
        CaptureProvincesTaskParameters it => (it.provincesIds ?? [], [], it.provincesFilter),
        OccupyProvincesParameters it => (it.provincesIds, [], null),
        HoldOutParameters it => ([], [it.countryId], null),
        DestroyDivisionsParameters it => ([], ToArray(it.countryId), null),
        DecreaseCountryProvincesParameters it => ([], [it.countryId], it.provincesFilter),
        CountryLostProvincesParameters it => (it.provincesIds ?? [], [it.countryId], it.provincesFilter),
        DiplomacyActionTaskParameters it => ([], ToArray(it.countryId), null),
        _ => ([], [], null),
    };

    private static int[] ToArray(int? country) => country is { } id ? [id] : [];
}

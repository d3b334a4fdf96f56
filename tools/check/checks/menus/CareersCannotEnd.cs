namespace MapRoom.ContentCheck;

/// <summary>Can a player without any influence points still earn some? Only missions pay them.</summary>
public sealed class CareersCannotEnd : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        var free = pack.Get<CountriesTreeConfig>("configs/countries_tree").countries
            .Where(country => country is { price: 0, blockingCountries: null or [] })
            .Select(country => (country.map, country.id)).ToHashSet();
        var missions =
            from scenario in pack.Scenarios
            where scenario.Parameters is { price: 0, unlockedByDefault: true, isAvailable: true, isVisible: true }
            from country in scenario.Missions
            where free.Contains((scenario.Parameters.map, country.countryId))
            from mission in country.missions
            select mission;
        faults.In("configs/tasks").Expect(missions.Any(mission => mission is { price: 0, unlockedByDefault: true }),
            "no free mission is open to a free country in a free scenario, so a player without influence points is stuck");
    }
}

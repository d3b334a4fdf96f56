namespace MapRoom.ContentCheck;

/// <summary>Does each country that the user may lead own the provinces in which its bonus units appear?</summary>
public sealed class BonusUnitsHaveAPlace : IContentCheck
{
    private const string Address = "configs/start_bonus_units_location";

    public void Run(Pack pack, Faults faults)
    {
        var locations = pack.Get<StartBonusUnitsLocationsConfig>(Address).scenariosDivisionsLocations;
        foreach (var scenario in pack.Scenarios)
        {
            var rows = locations.Where(row => row.scenario == scenario.Id).SelectMany(row => row.unitsLocations).ToArray();
            faults.In(Address).At(scenario.Id).Exactly("country", rows.Select(row => row.countryId), scenario.Playable);
            foreach (var row in rows)
                Check(row, scenario, faults.In(Address).At(scenario.Id).At($"country {row.countryId}"));
        }
    }

    private static void Check(StartBonusUnitsLocationParameters row, Scenario scenario, Faults faults)
    {
        faults.Expect(row.provincesIds.Length > 0, "provincesIds is empty");
        foreach (var province in row.provincesIds)
            faults.Expect(scenario.Map.Land.Contains(province) && scenario.Get(province)?.initialCountryId == row.countryId,
                $"province {province} is not its land");
    }
}

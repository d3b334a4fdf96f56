namespace MapRoom.ContentCheck;

/// <summary>Does each scenario describe every province of its map once, with an owner that exists?</summary>
public sealed class ScenariosNameEveryProvince : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        var countries = pack.Get<CountriesConfig>("configs/countries").countries.Select(country => country.id).ToHashSet();
        countries.Remove(Scenario.Guerrilla);
        foreach (var scenario in pack.Scenarios)
        {
            faults.In(scenario.Address).Exactly("province", scenario.Provinces.Select(province => province.provinceId), scenario.Map.Ids);
            foreach (var province in scenario.Provinces)
                faults.In(scenario.Address).At($"province {province.provinceId}").At("initialCountryId")
                    .Known("country", province.initialCountryId, countries);
        }
    }
}

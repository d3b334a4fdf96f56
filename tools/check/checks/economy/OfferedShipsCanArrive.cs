namespace MapRoom.ContentCheck;

/// <summary>Has each playable country that is offered ships a dock at a sea which no other country holds?</summary>
public sealed class OfferedShipsCanArrive : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var country in scenario.Playable)
                if (Offers.To(country, scenario, pack).Any(offer => offer.reinforcementsType == ReinforcementsType.NavyTroops))
                    faults.In(scenario.Address).At($"country {country}").Expect(HasOpenDock(country, scenario),
                        "is offered ships, but they cannot arrive: give it a dock whose sea is free or its own");
    }

    private static bool HasOpenDock(int country, Scenario scenario) =>
        scenario.Provinces.Where(province => province.dock && province.initialCountryId == country)
            .SelectMany(dock => scenario.Map.NeighboursOf(dock.provinceId))
            .Any(neighbour => scenario.IsSeaOpenTo(country, neighbour));
}

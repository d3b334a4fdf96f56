/*
 * Checks the sea routes of each scenario: both ends against its ports, the lockProvinces against
 * the seas of its map, and the routes against each other. NameOf gives a route the same name in
 * both directions, which serves the messages as well as the search for repeats.
 */
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each sea route join two ports, once, past seas that lie on the map?</summary>
public sealed class SeaRoutesJoinPorts : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        from fault in FindFaults(scenario).Concat(Find.Repeated("the sea route", scenario.SeaRoutes.Select(NameOf), scenario.Place))
        select fault;

    private static IEnumerable<string> FindFaults(Scenario scenario)
    {
        // Ports are taken from the scenario, seas from the map, since each side holds the flag in
        // question.
        var ports = scenario.Provinces.Where(province => province.port).Select(province => province.provinceId).ToArray();
        var seas = scenario.Map.Provinces.Where(province => province.provinceOcean).Select(province => province.provinceId).ToArray();
        return Find.Unknown("port", scenario.SeaRoutes.SelectMany(route => new[] { route.portA, route.portB }.Select(port => (port, PlaceOf(route, scenario)))), ports)
            .Concat(Find.Unknown("sea province", scenario.SeaRoutes.SelectMany(route => route.lockProvinces.Select(sea => (sea, PlaceOf(route, scenario)))), seas))
            .Concat(from route in scenario.SeaRoutes where route.portA == route.portB select $"{PlaceOf(route, scenario)} joins a port with itself");
    }

    private static string PlaceOf(SeaRouteSettings route, Scenario scenario) => $"{scenario.Place}: the sea route {NameOf(route)}";

    /// <summary>
    /// The smaller id goes first, so routes 60 to 12 and 12 to 60 are both «12–60» and count as
    /// repeated.
    /// </summary>
    private static string NameOf(SeaRouteSettings route) => $"{Math.Min(route.portA, route.portB)}–{Math.Max(route.portA, route.portB)}";
}

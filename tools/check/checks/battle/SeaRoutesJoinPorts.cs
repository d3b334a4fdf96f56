namespace MapRoom.ContentCheck;

/// <summary>Does each sea route join two ports, once, past seas that lie on the map?</summary>
public sealed class SeaRoutesJoinPorts : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
        {
            var ports = scenario.Provinces.Where(province => province.port).Select(province => province.provinceId).ToArray();
            faults.In(scenario.Address).Once("sea route", scenario.SeaRoutes.Select(NameOf));
            foreach (var route in scenario.SeaRoutes)
            {
                var here = faults.In(scenario.Address).At($"sea route {NameOf(route)}");
                here.Known("port", [route.portA, route.portB], ports);
                here.Known("sea province", route.lockProvinces, scenario.Map.Seas);
                here.Expect(route.portA != route.portB, "joins a port with itself");
            }
        }
    }

    private static string NameOf(SeaRouteSettings route) => $"{Math.Min(route.portA, route.portB)}–{Math.Max(route.portA, route.portB)}";
}

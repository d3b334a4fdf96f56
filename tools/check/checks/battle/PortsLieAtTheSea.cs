namespace MapRoom.ContentCheck;

/// <summary>Does each port and each dock touch a sea?</summary>
public sealed class PortsLieAtTheSea : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var province in scenario.Provinces.Where(province => scenario.Map.Land.Contains(province.provinceId)))
            {
                var touchesSea = scenario.Map.NeighboursOf(province.provinceId).Any(scenario.Map.Seas.Contains);
                var here = faults.In(scenario.Address).At($"province {province.provinceId}");
                here.Expect(touchesSea || !province.port, "is a port but touches no sea");
                here.Expect(touchesSea || !province.dock, "is a dock but touches no sea");
            }
    }
}

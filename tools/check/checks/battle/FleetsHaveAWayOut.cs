namespace MapRoom.ContentCheck;

/// <summary>
/// Can the ships of each playable country leave the sea in which they start? A neutral fleet in the only sea next to it would shut
/// them in for good.
/// </summary>
public sealed class FleetsHaveAWayOut : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var sea in scenario.Provinces.Where(province => scenario.Map.Seas.Contains(province.provinceId)))
                if (scenario.Playable.Contains(sea.initialCountryId))
                    faults.In(scenario.Address).At($"province {sea.provinceId}").Expect(
                        scenario.Map.NeighboursOf(sea.provinceId).Any(next => scenario.IsSeaOpenTo(sea.initialCountryId, next)),
                        "its fleet cannot leave: other countries hold every sea next to it");
    }
}

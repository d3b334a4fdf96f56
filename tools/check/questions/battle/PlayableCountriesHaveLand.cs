namespace MapRoom.ContentCheck;

/// <summary>Does each country that the user may lead own land at the start? Without it, it is destroyed at once.</summary>
public sealed class PlayableCountriesHaveLand : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        from fault in Find.Unknown("country with land", scenario.Playable.Select(country => (country, $"configs/tasks.json: {scenario.Id}")), scenario.Players)
        select fault;
}

using MapRoom.Diplomacy;

namespace MapRoom.ContentCheck;

/// <summary>Does each country of a scenario stand in one alliance, alone or with others? One that is left out can never be at war.</summary>
public sealed class RelationsNameEveryPlayer : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        let address = $"configs/relations/{scenario.Id.ToLowerInvariant()}"
        let alliances = pack.Get<StartCountriesRelationsConfig>(address).alliances
        from fault in Find.Differences("the country", scenario.Players, alliances.SelectMany(alliance => alliance.participants).ToArray(), $"{address}.json").Concat(
        [
            .. alliances.Count(alliance => alliance.participants.Count > 1) > scenario.Players.Length / 2 ? [$"{address}.json: too many alliances for {scenario.Players.Length} countries"] : Array.Empty<string>(),
            .. alliances.Any(alliance => alliance.participants.Count == 0) ? [$"{address}.json: an alliance has no participants"] : Array.Empty<string>(),
        ])
        select fault;
}

/*
 * Compares the tables of diplomatic prices and points with the scenarios of the pack, then looks
 * inside their rows for actions priced twice and for points that start above their limit.
 */
using MapRoom.Diplomacy;

namespace MapRoom.ContentCheck;

/// <summary>Does each scenario have its prices and durations, and each country that the user may lead its diplomacy points?</summary>
public sealed class ScenariosHaveDiplomaticTables : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var prices = pack.Get<DiplomacyActionsConfig>("configs/diplomacy_actions").scenarioDiplomacyParameters;
        // Rows are known by scenario and country together, so a country that the user may lead in
        // two scenarios needs two rows. The pairs are tuples, which are equal when both parts are.
        // Starting with exactly maxPoints is allowed.
        var points = pack.Get<DiplomacyPointsConfig>("configs/diplomacy_points").parameters;
        return
        [
            .. Find.Differences("the scenario", pack.Scenarios.Select(scenario => scenario.Id).ToArray(), Array.ConvertAll(prices, row => row.scenarioId), "configs/diplomacy_actions.json"),
            .. prices.SelectMany(row => Find.Repeated("the action", row.diplomacyActionsParameters.Select(price => price.diplomacyAction), $"configs/diplomacy_actions.json: {row.scenarioId}")),
            .. Find.Differences("the country", pack.Scenarios.SelectMany(scenario => scenario.Playable.Select(country => (scenario.Id, country))).ToArray(), Array.ConvertAll(points, row => (row.scenarioId, row.countryId)), "configs/diplomacy_points.json"),
            .. from row in points where row.pointsParameters.startPoints > row.pointsParameters.maxPoints select $"configs/diplomacy_points.json: {row.scenarioId}, country {row.countryId} starts with more than maxPoints",
        ];
    }
}

/*
 * Configures the playable countries of the scenario with this id.
 */
namespace MapRoom.Meta;

public sealed record ScenarioMissionsParameters(string scenarioId, CountryMissionsParameters[] countries);

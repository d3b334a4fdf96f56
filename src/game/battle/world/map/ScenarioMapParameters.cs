/*
 * Groups a scenario's province settings and sea routes for IWorldMap.SetScenarioParameters.
 */
namespace MapRoom.World;

public sealed record ScenarioMapParameters(ProvincePropertiesSettings[] provincesProperties, SeaRouteSettings[] seaRoutes);

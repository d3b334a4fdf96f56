namespace MapRoom.World;

/// <summary>A marker dependency for services that must load after the scenario was applied.</summary>
public interface IMapScenarioConfig;

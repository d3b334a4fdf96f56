namespace MapRoom.World;

/// <summary>Asked for by whoever needs the scenario to be applied first.</summary>
public interface IMapScenarioConfig;

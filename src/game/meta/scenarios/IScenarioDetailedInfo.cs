namespace MapRoom.Meta;

public interface IScenarioDetailedInfo
{
    string scenarioId { get; }
    string scenarioDescriptionLoc { get; }
    int price { get; }
    ScenarioState state { get; }
}

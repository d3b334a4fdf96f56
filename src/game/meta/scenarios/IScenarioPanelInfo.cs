namespace MapRoom.Meta;

public interface IScenarioPanelInfo
{
    string scenarioId { get; }
    string scenarioNameLoc { get; }
    Sprite? icon { get; }
    bool isLocked { get; }
}

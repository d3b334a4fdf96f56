namespace MapRoom.Meta;

internal sealed record ScenarioPanelInfo(string scenarioId, string scenarioNameLoc, Sprite? icon, bool isLocked) : IScenarioPanelInfo;

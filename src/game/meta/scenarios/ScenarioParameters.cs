namespace MapRoom.Meta;

public sealed record ScenarioParameters(
    string map,
    string scenarioId,
    string scenarioNameLoc,
    string descLoc,
    int price,
    string icon,
    string provincesStartSettings,
    string date,
    bool unlockedByDefault,
    bool isAvailable,
    bool isVisible,
    bool isDiplomacyActive,
    int maxUserResources = int.MaxValue,
    int maxUserTurnIncome = int.MaxValue);

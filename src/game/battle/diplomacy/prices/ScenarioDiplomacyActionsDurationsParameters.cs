namespace MapRoom.Diplomacy;

/// <summary>How many turns truces, lent divisions and pauses between offers last.</summary>
public sealed record ScenarioDiplomacyActionsDurationsParameters(
    string scenarioId,
    int minTruce,
    int maxTruce,
    int blockTruce,
    int blockPeace,
    int blockAlly,
    int minDivisionsLend,
    int maxDivisionsLend);

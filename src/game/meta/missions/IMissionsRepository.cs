namespace MapRoom.Meta;

/// <summary>The scenarios with their playable countries and missions. What is unlocked or won stands in the profile.</summary>
public interface IMissionsRepository
{
    IScenarioInfo GetScenario(string scenarioId);

    /// <summary>By its place among the visible scenarios; null beyond the last one.</summary>
    IScenarioInfo? GetScenarioAt(int scenarioIndex);

    /// <summary>Takes the scenario's id.</summary>
    bool IsMapOfScenarioUnlocked(string scenarioIndex);

    bool IsScenarioUnlocked(string scenarioId);

    void UnlockScenario(string scenarioId);

    /// <summary>The missions to win before a locked one opens, the nearest first.</summary>
    IReadOnlyList<IMissionInfo> GetAllBlockingMissionsFor(string scenarioId, int countryId, int taskIndex);

    bool IsMissionUnlocked(string scenarioId, int countryId, int taskIndex);

    bool IsMissionCompleted(string scenarioId, int countryId, int taskIndex);

    void UnlockAllMissionsFor(string scenarioId, int countryId);

    IMissionInfo GetMissionInfo(string scenarioId, int countryId, int taskIndex);
}

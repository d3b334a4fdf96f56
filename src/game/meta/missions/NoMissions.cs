/*
 * Answers as a repository that has no scenarios. Questions get false, null or an empty list, and
 * unlocking does nothing. Only requests that must return a scenario or mission throw, as there is
 * no object to give.
 */
namespace MapRoom.Meta;

/// <summary>Stands in until there are scenarios to choose from.</summary>
public sealed class NoMissions : BaseObject, IMissionsRepository
{
    public IScenarioInfo GetScenario(string scenarioId) => throw new KeyNotFoundException($"There is no scenario «{scenarioId}»");

    /// <summary>
    /// Null already means "beyond the last one", so callers that count scenarios upwards stop at
    /// once.
    /// </summary>
    public IScenarioInfo? GetScenarioAt(int scenarioIndex) => null;

    public bool IsMapOfScenarioUnlocked(string scenarioIndex) => false;

    public bool IsScenarioUnlocked(string scenarioId) => false;

    /// <summary>
    /// Records nothing, so IsScenarioUnlocked still answers false afterwards.
    /// </summary>
    public void UnlockScenario(string scenarioId)
    {
    }

    public IReadOnlyList<IMissionInfo> GetAllBlockingMissionsFor(string scenarioId, int countryId, int taskIndex) => [];

    public bool IsMissionUnlocked(string scenarioId, int countryId, int taskIndex) => false;

    public bool IsMissionCompleted(string scenarioId, int countryId, int taskIndex) => false;

    public void UnlockAllMissionsFor(string scenarioId, int countryId)
    {
    }

    public IMissionInfo GetMissionInfo(string scenarioId, int countryId, int taskIndex) => throw new KeyNotFoundException($"There is no scenario «{scenarioId}»");
}

/*
 * Gathers texts, flags, prices and lock states for the mission window from several repositories,
 * by scenario, country and mission index. It also passes on the unlocking of a country's missions.
 */
namespace MapRoom.Meta;

/// <summary>What the mission selector shows, read anew at every call.</summary>
public interface IMissionsInfoController
{
    string GetScenarioMapName(string scenarioId);

    IScenarioForMissionsInfo GetScenarioInfo(string scenarioId);

    IReadOnlyList<ICountryMissionUIInfo> GetCountriesInfoFor(string scenarioId);

    IReadOnlyList<IShortMissionUIInfo> GetTasksInfo(string scenarioId, int countryId);

    IFullMissionUIInfo GetMissionUIInfo(string scenarioId, int countryId, int taskIndex);

    IMissionInfo GetMissionInfo(string scenarioId, int countryId, int taskIndex);

    IPopupInfo GetPopupInfoForLockedCountry(string scenarioId, int countryId);

    /// <summary>
    /// Three texts in a fixed order: the blocking missions, the country's name id and the price of
    /// opening all its missions.
    /// </summary>
    string[] GetPopupInfoForLockedTask(string scenarioId, int countryId, int taskIndex);

    void UnlockAllMissionsFor(string scenarioId, int countryId);

    MetaPaymentPrice GetTasksUnlockPrice(string scenarioId, int countryId);
}

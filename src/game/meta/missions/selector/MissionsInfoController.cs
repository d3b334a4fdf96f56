/*
 * Turns missions, maps and countries into what the mission window shows. Scenario and mission data
 * come from the missions repository, country locks and prices from the maps repository, names and
 * flags from the countries repository. Nothing is cached, so a call after an unlock sees the new
 * state. Ids without a country throw in GetCountry.
 */
namespace MapRoom.Meta;

public sealed class MissionsInfoController(
    IMissionsRepository missionsRepository, IMapsRepository mapsRepository, ICountriesRepository countriesRepository)
    : BaseObject, IMissionsInfoController
{
    private const string Separator = ", ";

    public string GetScenarioMapName(string scenarioId) => missionsRepository.GetScenario(scenarioId).mapName;

    public IScenarioForMissionsInfo GetScenarioInfo(string scenarioId)
    {
        var scenario = missionsRepository.GetScenario(scenarioId);
        return new ScenarioForMissionsInfo(scenario.scenarioNameLoc, scenario.mapName);
    }

    public IReadOnlyList<ICountryMissionUIInfo> GetCountriesInfoFor(string scenarioId)
    {
        var scenario = missionsRepository.GetScenario(scenarioId);
        // A country that could be bought now counts as locked too; GetPopupInfoForLockedCountry
        // tells the two cases apart.
        return [.. scenario.countries.Select(missions => GetCountry(missions.id)).Select(country => new CountryMissionUIInfo(
            country.id,
            country.nameLocalizationId,
            country.GetFlag(CountryFlag.Big),
            mapsRepository.GetCountryState(scenario.mapName, country.id) != TreeElementState.Unlocked))];
    }

    /// <summary>
    /// The rows carry no index and follow the order of the country's missions, so a row is
    /// identified by its position.
    /// </summary>
    public IReadOnlyList<IShortMissionUIInfo> GetTasksInfo(string scenarioId, int countryId) =>
        [.. missionsRepository.GetScenario(scenarioId).GetCountryById(countryId).missions.Select(mission => new ShortMissionUIInfo(
            mission.nameId,
            mission.reward,
            mission.difficulty,
            missionsRepository.IsMissionUnlocked(scenarioId, countryId, mission.index),
            missionsRepository.IsMissionCompleted(scenarioId, countryId, mission.index)))];

    public IFullMissionUIInfo GetMissionUIInfo(string scenarioId, int countryId, int taskIndex)
    {
        var mission = GetMissionInfo(scenarioId, countryId, taskIndex);
        var country = GetCountry(countryId);
        // Made into an array because it is used twice below, for the text and for the count. If a
        // mission opens three others and one is still locked, the text names that one and the
        // total is 3; with none locked, the text is empty and the total is 0.
        var locked = mission.unlockableTasksList.Where(next => !missionsRepository.IsMissionUnlocked(scenarioId, countryId, next.index))
            .ToArray();
        return new FullMissionUIInfo(
            country.nameLocalizationId,
            country.GetFlag(CountryFlag.Corner),
            mission.victoryGoal.description,
            mission.defeatGoal.description,
            mission.reward,
            Describe(locked),
            locked.Length == 0 ? 0 : mission.unlockableTasksList.Count,
            mission.price.ToText());
    }

    public IMissionInfo GetMissionInfo(string scenarioId, int countryId, int taskIndex) =>
        missionsRepository.GetMissionInfo(scenarioId, countryId, taskIndex);

    public IPopupInfo GetPopupInfoForLockedCountry(string scenarioId, int countryId)
    {
        var mapName = GetScenarioMapName(scenarioId);
        var name = GetCountry(countryId).nameLocalizationId;
        // Unlockable means the country can be bought now, so the question names its price.
        // Otherwise the countries that stand in the way are listed, and no price is given.
        if (mapsRepository.GetCountryState(mapName, countryId) == TreeElementState.Unlockable)
        {
            var price = mapsRepository.GetMap(mapName).GetCountryBy(countryId).price;
            return new PopupInfo("countries_unlock/ID_COUNTRY_PRICE_WITH_UNLOCK_QUESTION", [name, price.ToText()]);
        }
        // These names are already localized, as they are joined into one text, whereas the
        // country's own name is passed as a localization id.
        var blocking = mapsRepository.GetAllBlockingCountries(mapName, countryId).Select(id => GetCountry(id).localizedName);
        return new PopupInfo("countries_unlock/ID_BLOCKING_COUNTRIES_WITH_UNLOCK_QUESTION", [name, string.Join(Separator, blocking)]);
    }

    /// <summary>
    /// The order is part of the contract, as the caller gets a bare array: blocking missions,
    /// country name id, price with icon.
    /// </summary>
    public string[] GetPopupInfoForLockedTask(string scenarioId, int countryId, int taskIndex) =>
    [
        Describe(missionsRepository.GetAllBlockingMissionsFor(scenarioId, countryId, taskIndex)),
        GetCountry(countryId).nameLocalizationId,
        GetTasksUnlockPrice(scenarioId, countryId).ToStringWithIcon(),
    ];

    public void UnlockAllMissionsFor(string scenarioId, int countryId) => missionsRepository.UnlockAllMissionsFor(scenarioId, countryId);

    public MetaPaymentPrice GetTasksUnlockPrice(string scenarioId, int countryId) =>
        missionsRepository.GetScenario(scenarioId).GetCountryById(countryId).tasksUnlockPrice;

    /// <summary>
    /// Puts each translated name in white by markup and joins them with commas; no missions give an
    /// empty text.
    /// </summary>
    private static string Describe(IEnumerable<IMissionInfo> missions) =>
        string.Join(Separator, missions.Select(mission => $"<color=\"white\">{mission.localizedNameId}</color>"));

    /// <summary>
    /// Turns a missing country into an exception that names the id, so the callers need no null
    /// check.
    /// </summary>
    private ICountry GetCountry(int countryId) => countriesRepository.GetCountryBy(countryId)
        ?? throw new KeyNotFoundException($"There is no country {countryId}");
}

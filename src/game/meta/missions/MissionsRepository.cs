/*
 * Loads the scenarios from the configuration and answers questions about them, with the profile
 * holding what is unlocked or won. LoadData reads the assets, builds the scenario list and then
 * calls FollowProfile, which gives countries and missions to the unlocked scenarios. The same
 * method runs again whenever the profile is reinitialized, and UnlockScenario opens a single
 * scenario in between. Lookups by scenario id need LoadData to have finished.
 */
using MapRoom.Missions;
using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class MissionsRepository : AsyncDataInitializer<IInterpreter>, IMissionsRepository, IDisposable
{
    private readonly IAssetsContainer _assetsContainer;
    private readonly IProfile _profile;
    private readonly ITaskParser _taskParser;
    private readonly Dictionary<string, ScenarioInfo> _scenarios = [];
    private IAssetEntity<Sprite[]>? _scenarioIconsAsset;
    /// <summary>
    /// Set in LoadData before the first call of Open, which needs it.
    /// </summary>
    private MissionsFactory _missions = null!;

    public MissionsRepository(IAssetsContainer assetsContainer, IProfile profile, ITaskParser taskParser)
    {
        (_assetsContainer, _profile, _taskParser) = (assetsContainer, profile, taskParser);
        // A reinitialized profile does no harm before loading: _scenarios is still empty, so
        // FollowProfile does not reach the factory.
        _profile.OnReinitialized += FollowProfile;
    }

    public override IEnumerator LoadData(IInterpreter param)
    {
        var tasks = _assetsContainer.LoadAssetAsync<MissionsConfig>("configs/tasks");
        yield return tasks;
        var scenarios = _assetsContainer.LoadAssetAsync<ScenariosConfig>("configs/scenarios");
        yield return scenarios;
        var maps = _assetsContainer.LoadAssetAsync<MapsParameters>("configs/maps");
        yield return maps;
        _scenarioIconsAsset = _assetsContainer.LoadAssetAsync<Sprite[]>("graphics/atlas/scenario_icons");
        yield return _scenarioIconsAsset;
        // From here the order matters: AddScenarios needs the loaded icons, and FollowProfile
        // needs both the factory and the scenarios.
        _missions = new MissionsFactory(tasks.Demand(), maps.Demand(), _taskParser, param);
        AddScenarios(scenarios.Demand().scenarios);
        FollowProfile();
    }

    /// <summary>
    /// An unknown id throws KeyNotFoundException, as in the other methods that index _scenarios.
    /// </summary>
    public IScenarioInfo GetScenario(string scenarioId) => _scenarios[scenarioId];

    public IScenarioInfo? GetScenarioAt(int scenarioIndex) =>
        _scenarios.Values.FirstOrDefault(scenario => scenario.scenarioIndex == scenarioIndex);

    public bool IsMapOfScenarioUnlocked(string scenarioIndex) => _profile.IsMapUnlocked(_scenarios[scenarioIndex].mapName);

    public bool IsScenarioUnlocked(string scenarioId) => _profile.IsScenarioUnlocked(scenarioId);

    /// <summary>
    /// A locked scenario has no countries yet, so after the profile is changed they are created
    /// here.
    /// </summary>
    public void UnlockScenario(string scenarioId)
    {
        _profile.SetScenarioUnlocked(scenarioId);
        Open(_scenarios[scenarioId]);
    }

    /// <summary>
    /// Walks backwards from the locked mission to the one that opens it, and so on, until it
    /// reaches an unlocked one. If 0 opens 1, 1 opens 2 and 2 opens 3, with 0 and 1 unlocked, then
    /// asking for 3 gives 2, 1.
    /// </summary>
    public IReadOnlyList<IMissionInfo> GetAllBlockingMissionsFor(string scenarioId, int countryId, int taskIndex)
    {
        var missions = _scenarios[scenarioId].GetCountryById(countryId).missions;
        var blocking = new List<IMissionInfo>();
        // The walk also ends at a mission that nothing opens, and the Contains check stops it when
        // missions open each other in a ring.
        for (var blocked = taskIndex; Unlocker(missions, blocked) is { } unlocker && !blocking.Contains(unlocker); blocked = unlocker.index)
        {
            blocking.Add(unlocker);
            // The unlocked mission stays in the list, because it is the one the player can win
            // now.
            if (IsMissionUnlocked(scenarioId, countryId, unlocker.index))
                break;
        }
        return blocking;
    }

    public bool IsMissionUnlocked(string scenarioId, int countryId, int taskIndex) =>
        _profile.IsMissionUnlocked(scenarioId, countryId, taskIndex);

    public bool IsMissionCompleted(string scenarioId, int countryId, int taskIndex) =>
        _profile.IsMissionCompleted(scenarioId, countryId, taskIndex);

    public void UnlockAllMissionsFor(string scenarioId, int countryId)
    {
        foreach (var mission in _scenarios[scenarioId].GetCountryById(countryId).missions)
            _profile.SetMissionUnlocked(scenarioId, countryId, mission.index);
    }

    public IMissionInfo GetMissionInfo(string scenarioId, int countryId, int taskIndex) =>
        _scenarios[scenarioId].GetCountryById(countryId).GetMissionBy(taskIndex);

    /// <summary>
    /// The profile would otherwise keep this repository reachable and go on calling it.
    /// </summary>
    public void Dispose() => _profile.OnReinitialized -= FollowProfile;

    /// <summary>
    /// When several missions open the same one, the first in configuration order is taken.
    /// </summary>
    private static IMissionInfo? Unlocker(IEnumerable<IMissionInfo> missions, int blocked) =>
        missions.FirstOrDefault(mission => mission.unlockableMissionsIndexes.Contains(blocked));

    private void AddScenarios(ScenarioParameters[] scenarios)
    {
        // Numbers only the visible scenarios: visible, hidden, visible become 0, -1, 1, so hidden
        // ones leave no gap for GetScenarioAt.
        var visible = 0;
        foreach (var parameters in scenarios)
        {
            var icon = _scenarioIconsAsset!.obj.FindSprite(parameters.icon);
            _scenarios.Add(parameters.scenarioId, new ScenarioInfo(parameters, parameters.isVisible ? visible++ : -1, icon));
        }
    }

    /// <summary>Which scenarios have countries depends on the profile, so it is computed again when the profile is replaced.</summary>
    private void FollowProfile()
    {
        foreach (var scenario in _scenarios.Values)
        {
            // Written to the profile before the check below, so that a scenario open by default
            // gets its countries in a fresh profile too.
            if (scenario.parameters.unlockedByDefault)
                _profile.SetScenarioUnlocked(scenario.scenarioId);
            // Open skips a scenario that has countries. Without clearing, default missions would
            // not be entered in the new profile, and a scenario locked there would keep its
            // countries.
            scenario.Clear();
            if (_profile.IsScenarioUnlocked(scenario.scenarioId))
                Open(scenario);
        }
    }

    private void Open(ScenarioInfo scenario)
    {
        // Makes repeated unlocking harmless: the countries are not added twice.
        if (scenario.countries.Count > 0)
            return;
        foreach (var country in _missions.CreateCountriesOf(scenario))
            scenario.Add(country);
        // The default flag is only in MissionInfo's parameters, not in IMissionInfo; the cast
        // holds because the countries come from MissionsFactory.
        foreach (var country in scenario.countries)
            foreach (var mission in country.missions.Cast<MissionInfo>())
                if (mission.parameters.unlockedByDefault)
                    _profile.SetMissionUnlocked(scenario.scenarioId, country.id, mission.index);
    }
}

using MapRoom.Meta;
using MapRoom.Profile;

namespace MapRoom.Framework;

/// <summary>Reads the store on every access, so it always agrees with the battle that starts next.</summary>
public sealed class BattleConfig : AsyncDataInitializer, IBattleConfig, IDisposable
{
    private readonly IMissionsRepository _missions;
    private readonly IBattleProgressStorage _storage;
    private readonly IProfile _profile;
    private readonly SceneLoader _scenes;

    public BattleConfig(IMissionsRepository missions, IBattleProgressStorage storage, IProfile profile, SceneLoader scenes)
    {
        (_missions, _storage, _profile, _scenes) = (missions, storage, profile, scenes);
        storage.OnBattleProgressUpdated += BuildMissionInfo;
    }

    public string selectedScenarioId => _storage.startedBattleScenarioId;
    public int userCountryId => _storage.startedBattleUserCountryId;
    public bool isDiplomacyActive { get; private set; }
    public IBattleMissionInfo task { get; private set; } = null!;
    public int startBonusIndex => _storage.startBonusIndex;
    public int uniquePassiveIndex => _storage.uniquePassiveIndex;
    public int userCountryLevel => _profile.GetCountryLevel(userCountryId);
    public int userCountryExperience => _profile.GetCountryExperience(userCountryId);
    public bool startTutorialCompleted => _profile.startTutorialCompleted;

    public override IEnumerator LoadData()
    {
        if (_storage.hasProgress)
            ResumeStoredBattle();
        yield break;
    }

    public void Dispose() => _storage.OnBattleProgressUpdated -= BuildMissionInfo;

    /// <summary>A battle of an older version may be gone from the content. It must not keep the game from starting.</summary>
    private void ResumeStoredBattle()
    {
        try
        {
            BuildMissionInfo();
            if (!_scenes.Knows(ScenePaths.Battle(_storage.startedBattleMapName)))
                throw new InvalidDataException($"There is no map «{_storage.startedBattleMapName}»");
        }
        catch (Exception error)
        {
            Log.Error("the stored battle cannot go on and is cleared", error);
            task = null!;
            isDiplomacyActive = false;
            _storage.Clear();
        }
    }

    private void BuildMissionInfo()
    {
        var scenario = _missions.GetScenario(selectedScenarioId);
        var mission = scenario.GetCountryById(userCountryId).GetMissionBy(_storage.startedBattleTask);
        isDiplomacyActive = scenario.isDiplomacyActive;
        task = new BattleMissionInfo(scenario, mission);
    }
}

using MapRoom.Profile;

namespace MapRoom.Saves;

public sealed class BattleProgressStorage : BaseObject, IBattleProgressStorage, IDisposable
{
    private const string BATTLE_PROGRESS_KEY = "__LBPS";
    private const string BATTLE_FINGERPRINT_KEY = "__LBPF";
    private const string BATTLE_MISSION_ID_KEY = "__LBM";
    private const string BATTLE_MAP_NAME_KEY = "__LBMN";
    private const string BATTLE_USER_COUNTY_ID_KEY = "__LBUC";
    private const string BATTLE_TASK_INFO_KEY = "__LBTI";
    private const string START_BONUS_INFO_KEY = "__LSBI";
    private const string UNIQUE_ABILITY_KEY = "__LBUA";

    private readonly Store _store;
    private readonly IProfile _profile;
    private string? _failure;

    public BattleProgressStorage(Store store, IProfile profile)
    {
        (_store, _profile) = (store, profile);
        profile.OnReinitialized += Clear; // the battle belongs to the progress that was replaced
    }

    public event BattleProgressUpdatedDelegate? OnBattleProgressUpdated;

    public bool hasProgress => startedBattleScenarioId != "";

    public string? savingProblem => _store.Problem ?? _failure;

    public string startedBattleMapName => _store.Get(BATTLE_MAP_NAME_KEY, "");

    public string startedBattleScenarioId => _store.Get(BATTLE_MISSION_ID_KEY, "");

    public int startedBattleUserCountryId => _store.Get(BATTLE_USER_COUNTY_ID_KEY, 0);

    public int startedBattleTask => _store.Get(BATTLE_TASK_INFO_KEY, 0);

    public int startBonusIndex => _store.Get(START_BONUS_INFO_KEY, 0);

    public int uniquePassiveIndex => _store.Get(UNIQUE_ABILITY_KEY, 0);

    public string progressFingerprint
    {
        get => _store.Get(BATTLE_FINGERPRINT_KEY, "");
        set => _store.Set(BATTLE_FINGERPRINT_KEY, value);
    }

    public void SetProgress(byte[] internalBattleState)
    {
        _store.Set(BATTLE_PROGRESS_KEY, internalBattleState);
        _failure = null;
    }

    public void ReportFailure(string reason) => _failure = reason;

    public byte[]? GetProgress() => _store.GetBytes(BATTLE_PROGRESS_KEY) is { Length: > 0 } state ? state : null;

    public void SaveBattleConfig(string mapName, string missionId, int userCountryId, int taskIndex, int bonusIndex)
    {
        _store.Set(BATTLE_MISSION_ID_KEY, missionId);
        _store.Set(BATTLE_MAP_NAME_KEY, mapName);
        _store.Set(BATTLE_USER_COUNTY_ID_KEY, userCountryId);
        _store.Set(BATTLE_TASK_INFO_KEY, taskIndex);
        _store.Set(START_BONUS_INFO_KEY, bonusIndex);
        if (GetProgress() == null) // a battle that goes on keeps its ability, whatever the menus say now
            _store.Set(UNIQUE_ABILITY_KEY, _profile.GetChosenUniquePassiveAbilityFor(userCountryId));
        OnBattleProgressUpdated?.Invoke();
    }

    public void ClearProgress() => Remove(BATTLE_PROGRESS_KEY, BATTLE_FINGERPRINT_KEY);

    public void Clear() => Remove(BATTLE_PROGRESS_KEY, BATTLE_FINGERPRINT_KEY, BATTLE_MAP_NAME_KEY, BATTLE_MISSION_ID_KEY,
        BATTLE_USER_COUNTY_ID_KEY, BATTLE_TASK_INFO_KEY, START_BONUS_INFO_KEY, UNIQUE_ABILITY_KEY);

    public void Dispose() => _profile.OnReinitialized -= Clear;

    private void Remove(params ReadOnlySpan<string> keys)
    {
        foreach (var key in keys)
            _store.Remove(key);
        _failure = null; // it was about a state that nobody needs any more
    }
}

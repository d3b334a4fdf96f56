namespace MapRoom.Profile;

public sealed class UserProfile : UserDataStorage, IProfile
{
    private const string CurrentType = "alpha";
    private const string Yes = "1";
    private const string No = "0";
    private const int FirstLevel = 1;

    public UserProfile(IDeviceDisk deviceDisk) : base(deviceDisk) => SetKey(ProfileKeys.Type, CurrentType);

    public event ProfileReinitializedDelegate? OnReinitialized;

    protected override string uniqueId => "profile";

    public string? userSocialId => GetKey(ProfileKeys.SocialAccount);

    public bool startTutorialCompleted
    {
        get => GetFlag(ProfileKeys.StartTutorialCompleted);
        set => SetKey(ProfileKeys.StartTutorialCompleted, value ? Yes : No);
    }

    public int experience
    {
        get => GetNumber(ProfileKeys.Experience, 0);
        set => SetNumber(ProfileKeys.Experience, value);
    }

    public int userLevel
    {
        get => GetLevel(ProfileKeys.UserLevel);
        set => SetNumber(ProfileKeys.UserLevel, value);
    }

    public int influencePointsTotal
    {
        get => GetNumber(ProfileKeys.InfluencePoints, 5000);
        set => SetNumber(ProfileKeys.InfluencePoints, value);
    }

    public int creditsTotal
    {
        get => GetNumber(ProfileKeys.Credits, 0);
        set => SetNumber(ProfileKeys.Credits, value);
    }

    public int goldTotal
    {
        get => GetNumber(ProfileKeys.Gold, 0);
        set => SetNumber(ProfileKeys.Gold, value);
    }

    public int lastPlayedCountryId
    {
        get => GetNumber(ProfileKeys.LastPlayedCountry, -1);
        set => SetNumber(ProfileKeys.LastPlayedCountry, value);
    }

    public void InitializeFrom(byte[] remoteSave)
    {
        FromBinary(remoteSave);
        OnReinitialized?.Invoke();
    }

    public void ConnectTo(string socialAccountId) => SetKey(ProfileKeys.SocialAccount, socialAccountId);

    public int GetCountryLevel(int countryId) => GetLevel(ProfileKeys.CountryLevel(countryId));
    public void SetCountryLevel(int countryId, int level) => SetNumber(ProfileKeys.CountryLevel(countryId), level);
    public int GetCountryExperience(int countryId) => GetNumber(ProfileKeys.CountryExperience(countryId), 0);
    public void SetCountryExperience(int countryId, int experience) => SetNumber(ProfileKeys.CountryExperience(countryId), experience);

    public bool IsMapUnlocked(string mapName) => GetFlag(ProfileKeys.MapUnlocked(mapName));
    public void SetMapUnlocked(string mapName) => SetKey(ProfileKeys.MapUnlocked(mapName), Yes);
    public bool IsScenarioUnlocked(string scenarioId) => GetFlag(ProfileKeys.ScenarioUnlocked(scenarioId));
    public void SetScenarioUnlocked(string scenarioId) => SetKey(ProfileKeys.ScenarioUnlocked(scenarioId), Yes);
    public bool IsCountryUnlocked(int countryId) => GetFlag(ProfileKeys.CountryUnlocked(countryId));
    public void SetCountryUnlocked(int countryId) => SetKey(ProfileKeys.CountryUnlocked(countryId), Yes);

    public bool IsCountryUnlockedInRegion(int countryId, string scenarioId) =>
        GetFlag(ProfileKeys.CountryUnlockedOn(scenarioId, countryId));

    public void SetCountryUnlockedInRegion(int countryId, string scenarioId) =>
        SetKey(ProfileKeys.CountryUnlockedOn(scenarioId, countryId), Yes);

    public bool IsMissionUnlocked(string scenarioId, int countryId, int missionIndex) =>
        GetFlag(ProfileKeys.MissionUnlocked(scenarioId, countryId, missionIndex));

    public void SetMissionUnlocked(string scenarioId, int countryId, int missionIndex) =>
        SetKey(ProfileKeys.MissionUnlocked(scenarioId, countryId, missionIndex), Yes);

    public bool IsMissionCompleted(string scenarioId, int countryId, int missionIndex) =>
        GetFlag(ProfileKeys.MissionCompleted(scenarioId, countryId, missionIndex));

    public void SetMissionCompleted(string scenarioId, int countryId, int missionIndex) =>
        SetKey(ProfileKeys.MissionCompleted(scenarioId, countryId, missionIndex), Yes);

    public int GetChosenUniquePassiveAbilityFor(int countryId) => GetNumber(ProfileKeys.UniquePassiveAbility(countryId), 0);
    public void SetChosenUniquePassiveAbilityFor(int countryId, int index) => SetNumber(ProfileKeys.UniquePassiveAbility(countryId), index);
    public int GetCompletedSpecialTasksAmount() => GetNumber(ProfileKeys.CompletedSpecialTasks, 0);
    public void SetCompletedSpecialTasksAmount(int amount) => SetNumber(ProfileKeys.CompletedSpecialTasks, amount);
    public int GetMatchesWithNoSpecialTasksFailedAmount() => GetNumber(ProfileKeys.MatchesWithNoFailedTasks, 0);
    public void SetMatchesWithNoSpecialTasksFailedAmount(int amount) => SetNumber(ProfileKeys.MatchesWithNoFailedTasks, amount);

    private bool GetFlag(string key) => GetKey(key) == Yes;

    private int GetLevel(string key) => GetNumber(key, defaultValue: FirstLevel, smallest: FirstLevel);

    /// <summary>An invalid value is overwritten, so that it is logged only once.</summary>
    private int GetNumber(string key, int defaultValue, int smallest = int.MinValue)
    {
        if (GetKey(key) is not { } text)
            return defaultValue;
        if (int.TryParse(text, CultureInfo.InvariantCulture, out var number) && number >= smallest)
            return number;
        Log.Error($"the profile holds «{text}» as {key}, which is not a valid number; using {defaultValue}");
        SetNumber(key, defaultValue);
        return defaultValue;
    }

    private void SetNumber(string key, int value) => SetKey(key, value.ToString(CultureInfo.InvariantCulture));
}

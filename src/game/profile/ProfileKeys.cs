namespace MapRoom.Profile;

/// <summary>The storage keys of a profile. They must never change.</summary>
internal static class ProfileKeys
{
    public const string Type = "PT";
    public const string SocialAccount = "USA_ID";
    public const string StartTutorialCompleted = "STC";
    public const string Experience = "EXPA";
    public const string UserLevel = "UAL";
    public const string InfluencePoints = "IPA";
    public const string Credits = "CA";
    public const string Gold = "GA";
    public const string LastPlayedCountry = "LPCI";
    public const string CompletedSpecialTasks = "STA";
    public const string MatchesWithNoFailedTasks = "MSTNFA";

    public static string CountryLevel(int countryId) => Key($"CL_{countryId}");
    public static string CountryExperience(int countryId) => Key($"CEXP_{countryId}");
    public static string MapUnlocked(string mapName) => "UM_" + mapName;
    public static string ScenarioUnlocked(string scenarioId) => "US_" + scenarioId;
    public static string CountryUnlocked(int countryId) => Key($"UC_{countryId}");
    public static string CountryUnlockedOn(string mapName, int countryId) => Key($"UCM_{mapName}_{countryId}");
    public static string UniquePassiveAbility(int countryId) => Key($"UPA_{countryId}");

    public static string MissionUnlocked(string scenarioId, int countryId, int missionIndex) =>
        Key($"UM_{scenarioId.ToUpperInvariant()}_{countryId}_{missionIndex}");

    public static string MissionCompleted(string scenarioId, int countryId, int missionIndex) =>
        Key($"CM_{scenarioId.ToUpperInvariant()}_{countryId}_{missionIndex}");

    private static string Key(FormattableString key) => FormattableString.Invariant(key);
}

namespace MapRoom.Profile;

public delegate void ProfileReinitializedDelegate();

/// <summary>What the player has reached outside any battle.</summary>
public interface IProfile
{
    /// <summary>Raised after the whole profile has been replaced.</summary>
    event ProfileReinitializedDelegate OnReinitialized;

    void InitializeFrom(byte[] remoteSave);
    void ConnectTo(string socialAccountId);
    string? userSocialId { get; }
    byte[] ToBinary();

    /// <summary>Local time of the last change, in ticks.</summary>
    long changedDate { get; }

    bool startTutorialCompleted { get; set; }
    int experience { get; set; }
    int userLevel { get; set; }
    int influencePointsTotal { get; set; }
    int creditsTotal { get; set; }
    int goldTotal { get; set; }

    /// <summary>-1 before the first battle.</summary>
    int lastPlayedCountryId { get; set; }

    int GetCountryLevel(int countryId);
    void SetCountryLevel(int countryId, int level);
    int GetCountryExperience(int countryId);
    void SetCountryExperience(int countryId, int experience);

    bool IsMapUnlocked(string mapName);
    void SetMapUnlocked(string mapName);
    bool IsScenarioUnlocked(string scenarioId);
    void SetScenarioUnlocked(string scenarioId);
    bool IsCountryUnlocked(int countryId);
    void SetCountryUnlocked(int countryId);

    /// <summary>Callers pass a map's name as the second argument.</summary>
    bool IsCountryUnlockedInRegion(int countryId, string scenarioId);
    void SetCountryUnlockedInRegion(int countryId, string scenarioId);

    bool IsMissionUnlocked(string scenarioId, int countryId, int missionIndex);
    void SetMissionUnlocked(string scenarioId, int countryId, int missionIndex);
    bool IsMissionCompleted(string scenarioId, int countryId, int missionIndex);
    void SetMissionCompleted(string scenarioId, int countryId, int missionIndex);

    int GetChosenUniquePassiveAbilityFor(int countryId);
    void SetChosenUniquePassiveAbilityFor(int countryId, int index);
    int GetCompletedSpecialTasksAmount();
    void SetCompletedSpecialTasksAmount(int amount);
    int GetMatchesWithNoSpecialTasksFailedAmount();
    void SetMatchesWithNoSpecialTasksFailedAmount(int amount);
}

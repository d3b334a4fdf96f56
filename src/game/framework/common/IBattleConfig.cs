namespace MapRoom.Framework;

/// <summary>The battle that is being started or resumed.</summary>
public interface IBattleConfig
{
    /// <summary>Empty when no battle is stored.</summary>
    string selectedScenarioId { get; }
    int userCountryId { get; }
    bool isDiplomacyActive { get; }
    /// <summary>Asking for it before a battle is configured is an error.</summary>
    IBattleMissionInfo task { get; }
    /// <summary>-1 for no bonus.</summary>
    int startBonusIndex { get; }
    int uniquePassiveIndex { get; }
    int userCountryLevel { get; }
    int userCountryExperience { get; }
    bool startTutorialCompleted { get; }
}

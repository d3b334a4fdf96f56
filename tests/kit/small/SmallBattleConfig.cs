/*
 * Holds both the settings of a small battle and its mission, with the Reds as user and goals that
 * are never met. `SmallBattlePlan` carries one instance, takes the scenario id from it to name the
 * relations and map assets, and the services bind that same instance as `IBattleConfig`.
 */
namespace MapRoom.Tests.Kit;

/// <summary>The Reds' battle. Its mission never ends.</summary>
public sealed record SmallBattleConfig : IBattleConfig, IBattleMissionInfo
{
    public string selectedScenarioId { get; init; } = "Small";
    public int userCountryId { get; init; } = Nation.Red;
    public bool isDiplomacyActive { get; init; } = true;
    public int startBonusIndex { get; init; } = -1;
    public int uniquePassiveIndex { get; init; }
    public int userCountryLevel { get; init; } = 1;
    public int userCountryExperience { get; init; }
    public bool startTutorialCompleted { get; init; } = true;
    public int maxUserResources { get; init; } = int.MaxValue;
    public int maxUserTurnIncome { get; init; } = int.MaxValue;
    public string missionNameId { get; set; } = "";

    /// <summary>
    /// The record is its own mission, so replacing a goal in an initializer is enough.
    /// </summary>
    public IBattleMissionInfo task => this;
    public int missionIndex => 0;
    public string mapName => "Small";
    public DateTime startDate => new(1939, 9, 1);
    public ITaskInfo victoryGoal { get; init; } = new EndlessGoal();
    public ITaskInfo defeatGoal { get; init; } = new EndlessGoal();
    public int reward => 0;
    public IEnumerable<int> unlockableTasksIndexes => [];
}

namespace MapRoom.Missions;

public delegate void VictoryGoalCounterChanged();
public delegate void UserWonBattleDelegate(bool gameCanBeContinued);
public delegate void UserLostBattleDelegate();
public delegate void VictorySubtaskCompletedDelegate();

/// <summary>Decides when the battle is won and when it is lost.</summary>
public interface IEndGameTracker
{
    event VictoryGoalCounterChanged OnVictoryGoalCounterChanged;

    /// <summary>A victory that a defeat has closed cannot be continued.</summary>
    event UserWonBattleDelegate OnVictory;

    event UserLostBattleDelegate OnDefeat;
    event VictorySubtaskCompletedDelegate OnVictorySubtaskCompleted;

    string victoryGoalDescription { get; }
    string defeatConditionsDescription { get; }

    /// <summary>The term that says why the open goal can never be reached any more, or null.</summary>
    string? lostGoalReasonId { get; }

    /// <summary>The defeat condition that was met, or null.</summary>
    string? defeatReason { get; }

    int turnsPlayed { get; }

    /// <summary>How many turns the mission's deadline leaves, this one included; null without a deadline.</summary>
    int? turnsLeft { get; }

    int victoryGoalCounterValue { get; }
    string victoryGoalCounterType { get; }
    bool userWonBattle { get; }
    bool userFailedBattle { get; }

    /// <summary>Recounts without raising events.</summary>
    void UpdateVictoryCounter();

    /// <summary>
    /// Raises the event of a restored victory again. Whether a defeat has closed it is not stored, but follows from the battle.
    /// </summary>
    void RepeatVictory();

    void SetGoals(ITask victoryGoal, ITask defeatConditions);
}

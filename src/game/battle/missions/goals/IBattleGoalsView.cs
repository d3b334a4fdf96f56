namespace MapRoom.Missions;

public interface IBattleGoalsView
{
    void Show();

    /// <param name="lostGoalReasonId">Why the victory is out of reach; null while it is not.</param>
    void SetGoals(string victoryGoal, string defeatGoal, string? lostGoalReasonId);

    void SetUserCountryFlag(Sprite flag);

    void SetSpecialTaskInfo(string taskDescription, int turnsLeft, int turnsLimit, int reward);

    void HideSpecialTask();
}

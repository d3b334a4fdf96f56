namespace MapRoom.Missions;

public interface IBattleGoalsView
{
    void Show();

    void SetGoals(string victoryGoal, string defeatGoal);

    /// <summary>Says why the victory goal can no longer be reached; null while it can.</summary>
    void ShowLostGoal(string? reasonId);

    void SetUserCountryFlag(Sprite flag);

    void SetSpecialTaskInfo(string taskDescription, int turnsLeft, int turnsLimit, int reward);

    void HideSpecialTask();
}

namespace MapRoom.Missions;

public interface IBattleGoalsView
{
    void Show();

    void SetGoals(string victoryGoal, string defeatGoal);

    /// <summary>Whether the victory goal can no longer be reached.</summary>
    void ShowVictoryLost(bool isLost);

    void SetUserCountryFlag(Sprite flag);

    void SetSpecialTaskInfo(string taskDescription, int turnsLeft, int turnsLimit, int reward);

    void HideSpecialTask();
}

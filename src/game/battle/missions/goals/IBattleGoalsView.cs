namespace MapRoom.Missions;

public interface IBattleGoalsView
{
    void Show();

    void SetGoals(string victoryGoal, string defeatGoal);

    void SetUserCountryFlag(Sprite flag);

    void SetSpecialTaskInfo(string taskDescription, int turnsLeft, int turnsLimit, int reward);

    void HideSpecialTask();
}

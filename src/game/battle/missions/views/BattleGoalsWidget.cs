namespace MapRoom.Missions;

public sealed class BattleGoalsWidget : GuiWidget, IBattleGoalsView
{
    private Flag userCountryFlag = null!;
    private Column victoryGoals = null!, defeatGoals = null!, specialTaskObjectsGroup = null!;
    private TextLabel specialTaskParams = null!, allAreNeeded = null!, lostGoalReason = null!;
    private Template goal = null!;
    private ViewList<BattleGoalRow> _victoryGoals = null!;
    private ViewList<BattleGoalRow> _defeatGoals = null!;

    public void Show() => Open();

    public void SetGoals(string victoryGoal, string defeatGoal, string? lostGoalReasonId)
    {
        allAreNeeded.Visible = victoryGoal.AsksForAll();
        BattleGoalRow.Fill(_victoryGoals, victoryGoal);
        BattleGoalRow.Fill(_defeatGoals, defeatGoal);
        lostGoalReason.Visible = lostGoalReasonId != null;
        lostGoalReason.Term = lostGoalReasonId;
    }

    public void SetUserCountryFlag(Sprite flag) => userCountryFlag.Sprite = flag;

    public void SetSpecialTaskInfo(string taskDescription, int turnsLeft, int turnsLimit, int reward)
    {
        specialTaskParams.SetParameter("TASK", taskDescription);
        specialTaskParams.SetParameter("TURNS", (turnsLimit - turnsLeft).ToText());
        specialTaskParams.SetParameter("LIMIT", turnsLimit.ToText());
        specialTaskParams.SetParameter("REWARD", reward.ToText());
        specialTaskObjectsGroup.Visible = true;
    }

    public void HideSpecialTask() => specialTaskObjectsGroup.Visible = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        _victoryGoals = new ViewList<BattleGoalRow>(this, goal, victoryGoals);
        _defeatGoals = new ViewList<BattleGoalRow>(this, goal, defeatGoals);
    }
}

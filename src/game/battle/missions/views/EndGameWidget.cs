namespace MapRoom.Missions;

public sealed class EndGameWidget : GuiWidget, IEndGameView
{
    private TextLabel victoryTittle = null!, defeatTittle = null!, countryName = null!, missionName = null!, turns = null!;
    private TextLabel ipReward = null!, completedSpecialTasks = null!, completedSpecialTasksXP = null!, totalXP = null!;
    private Flag flag = null!;
    private KilledUnitsPanel[] killedUnitsPanels = null!;

    /// <summary>The rest of the replay must not cover it.</summary>
    public override bool holdsReplay => true;

    public void Show(IEndGameWidgetInfo info)
    {
        victoryTittle.Visible = info.isVictory;
        defeatTittle.Visible = !info.isVictory;
        countryName.Term = info.countryLocId;
        flag.Sprite = info.flag;
        missionName.Term = info.missionLocId;
        turns.Term = "ui/ID_TURN";
        turns.SetParameter("TURN", info.turnsCount.ToText());
        ipReward.Text = info.ipReward.ToText();
        completedSpecialTasks.Text = info.completedSpesialTasksCount.ToText();
        completedSpecialTasksXP.SetParameter("XP", info.completedSpesialTasksXP.ToText());
        totalXP.SetParameter("XP", info.totalXP.ToText());
        foreach (var (type, killed) in info.killedUnitsInfos)
            killedUnitsPanels[(int)type].FillWith(type, killed);
        Open();
    }
}

namespace MapRoom.Missions;

public sealed class EndGameWidget : GuiWidget, IEndGameView
{
    private TextLabel victoryTittle = null!, defeatTittle = null!, countryName = null!, missionName = null!, turns = null!, ipReward = null!, totalXP = null!;
    private Flag flag = null!;
    private KilledUnitsPanel[] killedUnitsPanels = null!;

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
        totalXP.Text = $"{info.totalXP} XP";
        foreach (var (type, killed) in info.killedUnitsInfos)
            killedUnitsPanels[(int)type].FillWith(type, killed);
        Open();
    }
}

namespace MapRoom.Hud;

public sealed class BattleHudDateItem : BattleHudInfoPanelItemElement
{
    private TextLabel turn = null!, date = null!;

    public override string hintId => "battle/ID_BATTLE_HUD_DATE_INFO";

    public void Show(int turnNumber, string turnDate)
    {
        turn.SetParameter("TURN", turnNumber.ToText());
        date.Text = turnDate;
    }
}

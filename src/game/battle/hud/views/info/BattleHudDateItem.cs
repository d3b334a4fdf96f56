namespace MapRoom.Hud;

public sealed class BattleHudDateItem : BattleHudInfoPanelItemElement
{
    private TextLabel date = null!;

    public override string hintId => "battle/ID_BATTLE_HUD_DATE_INFO";

    public void Show(string turnDate) => date.Text = turnDate;
}

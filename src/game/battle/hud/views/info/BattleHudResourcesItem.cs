namespace MapRoom.Hud;

public sealed class BattleHudResourcesItem : BattleHudInfoPanelItemElement
{
    private TextLabel resourcesAmount = null!;

    public override string hintId => "battle/ID_BATTLE_HUD_RESOURCES_INFO";

    public void Show(string userResources) => resourcesAmount.Text = userResources;
}

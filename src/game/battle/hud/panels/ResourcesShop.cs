namespace MapRoom.Hud;

/// <summary>Resources are only earned; the button says so.</summary>
public sealed class ResourcesShop(IGuiEngine guiEngine, ISoundsPlayer soundsPlayer)
    : BattleHudItemOwner<ResourcesShopButton>("prefab/ui/battle_resources_shop_button")
{
    protected override void Connect(ResourcesShopButton item)
    {
        item.OnClicked += PlayClickSound;
        item.OnClicked += Show;
    }

    private void PlayClickSound() => soundsPlayer.PlaySound("battle_hud_button_click");

    private void Show() => guiEngine.ShowMessageDialog("common/ID_NOT_SUPPORTED_FEATURE", localizeMessage: true);
}

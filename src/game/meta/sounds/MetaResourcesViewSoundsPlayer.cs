namespace MapRoom.Meta;

public sealed class MetaResourcesViewSoundsPlayer : BaseObject
{
    public MetaResourcesViewSoundsPlayer(ISoundsPlayer soundsPlayer, IMetaResourcesView resourcesView) =>
        resourcesView.OnMetaResourcesShopClick += () => soundsPlayer.PlaySound("meta_resources_click");
}

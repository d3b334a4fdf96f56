/*
 * Lets listeners learn that the shop was clicked on a resources panel.
 */
namespace MapRoom.Meta;

public delegate void MetaResourcesShopClickDelegate();

public interface IMetaResourcesView
{
    event MetaResourcesShopClickDelegate OnMetaResourcesShopClick;
}

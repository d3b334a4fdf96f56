/*
 * Collects resource panels and passes each change of a currency on to them. Panels come from two
 * sides: the main menu's own one through the loader in LoadData, and those of other windows
 * through AddItem in their Construct methods. A new panel gets the current totals at once and
 * later ones through the provider's events. A shop click on a panel is passed on as
 * OnMetaResourcesShopClick and also opens a message.
 */
namespace MapRoom.Meta;

/// <summary>Keeps all panels with the currencies current.</summary>
public sealed class MetaResourcesView : AsyncDataInitializer<IAssetsContainer, IMainMenu>, IMetaResourcesView, IDisposable
{
    private readonly IMetaResourcesProvider _resources;
    private readonly IGuiEngine _guiEngine;
    private readonly List<IMetaResourcesItem> _resourcesItems = [];
    private readonly MainMenuItemLoader<IMetaResourcesItem> _item;

    public MetaResourcesView(IMetaResourcesProvider resources, IGuiEngine guiEngine)
    {
        _resources = resources;
        _guiEngine = guiEngine;
        // Created here and not in a field initializer, because it needs the instance method
        // AddItem, which takes in the panel once it is loaded.
        _item = new MainMenuItemLoader<IMetaResourcesItem>("prefabs/ui/item/main_menu_resources_panel", AddItem);
        _resources.OnInfluencePointsAmountChanged += ShowInfluencePoints;
        _resources.OnGoldAmountChanged += ShowGold;
        _resources.OnCreditsAmountChanged += ShowCredits;
    }

    public event MetaResourcesShopClickDelegate? OnMetaResourcesShopClick;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IMainMenu menu) => _item.Load(assetsContainer, menu);

    public void AddItem(IMetaResourcesItem item)
    {
        _resourcesItems.Add(item);
        // The events report only changes, so without these three calls a new panel would show no
        // totals until the next one.
        item.SetInfluencePointsAmount(_resources.influencePointsTotal);
        item.SetGoldAmount(_resources.goldTotal);
        item.SetCreditsAmount(_resources.creditsTotal);
        // Handlers run in the order they were added: listeners hear of the click first, then the
        // message is shown.
        item.OnMetaResourcesShopActivated += () => OnMetaResourcesShopClick?.Invoke();
        item.OnMetaResourcesShopActivated += () => _guiEngine.ShowMessageDialog("common/ID_NOT_SUPPORTED_FEATURE", localizeMessage: true);
    }

    /// <summary>
    /// Takes back the three subscriptions of the constructor, so the provider stops calling this
    /// object.
    /// </summary>
    public void Dispose()
    {
        _resources.OnInfluencePointsAmountChanged -= ShowInfluencePoints;
        _resources.OnGoldAmountChanged -= ShowGold;
        _resources.OnCreditsAmountChanged -= ShowCredits;
    }

    private void ShowInfluencePoints(int amount) => _resourcesItems.ForEach(item => item.SetInfluencePointsAmount(amount));

    private void ShowGold(int amount) => _resourcesItems.ForEach(item => item.SetGoldAmount(amount));

    private void ShowCredits(int amount) => _resourcesItems.ForEach(item => item.SetCreditsAmount(amount));
}

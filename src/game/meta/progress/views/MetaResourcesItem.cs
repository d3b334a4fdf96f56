namespace MapRoom.Meta;

public sealed class MetaResourcesItem : MainMenuItem, IMetaResourcesItem
{
    private const int Million = 1_000_000;
    private TextLabel influencePointsLabel = null!, goldLabel = null!, creditsLabel = null!;
    private Plate shop = null!;

    public event Action? OnMetaResourcesShopActivated;

    public override MainMenuItemContainer parentContainer => MainMenuItemContainer.TopPanel;

    public void SetInfluencePointsAmount(int amount) => SetLabelValue(influencePointsLabel, amount);

    public void SetGoldAmount(int amount) => SetLabelValue(goldLabel, amount);

    public void SetCreditsAmount(int amount) => SetLabelValue(creditsLabel, amount);

    protected override void OnCreated()
    {
        base.OnCreated();
        shop.Click += (_, _) => OnMetaResourcesShopActivated?.Invoke();
    }

    private static void SetLabelValue(TextLabel label, int amount) =>
        label.Text = amount < Million ? amount.ToText() : (amount / Million).ToText() + "M";
}

/*
 * Lets the player browse reinforcements by type, look at one and ask to buy it. Touches on tabs,
 * cards and buttons leave as events, and the data to show comes in through the public methods.
 * FillWith shows the offers of one type and selects the first, which raises the entity event;
 * FillDetailedInfo fills the details sheet. The current type and the selected card are kept here,
 * so that repeated touches are ignored and a purchase knows its id.
 */
namespace MapRoom.Economy;

public sealed class ReinforcementsSelectorWidget : GuiWidget, IReinforcementsSelectorView
{
    private WidgetTab[] reinforcementsTypeTabs = null!;
    private Tiles itemsContainer = null!;
    private ScrollArea itemsArea = null!;
    private Template item = null!;
    private ReinforcementsDetailsSheet details = null!;
    private TextLabel resourcesTotalLabel = null!, resetCooldownPriceLabel = null!;
    private Plate resetCooldownButton = null!, moreResourcesButton = null!;
    private ViewList<ReinforcementsItem> _cachedItems = null!;
    private IReinforcementsIconsRepository _unitsIcons = null!;
    private ReinforcementsItem? _selectedItem;
    private ReinforcementsType _selectedTabType;
    private Sprite? _flag;

    public event Action<ReinforcementsType>? OnSelectedReinforcementsTypeChanged;
    public event Action<string>? OnSelectedReinforcementsEntityChanged;
    public event Action? OnSelectedReinforcements;
    public event Action? OnBuyMoreResources;
    public event Action? OnResetReinforcementsCooldown;
    public event Action<string>? OnBuyReinforcements;

    [Inject]
    public void Construct(IReinforcementsIconsRepository unitsIcons) => _unitsIcons = unitsIcons;

    public void Show()
    {
        if (!isOpen)
            Open();
    }

    public void Hide() => Close();

    public void SetOwnerCountryFlag(Sprite? flag)
    {
        // Kept because cards receive the flag only when FillWith fills them; the details sheet
        // gets it at once. Set the flag before filling.
        _flag = flag;
        details.SetFlag(flag);
    }

    /// <summary>
    /// Needs at least one offer, because the first card is selected at the end.
    /// </summary>
    public void FillWith(ReinforcementsType type, IReinforcementStateInfo[] offers)
    {
        _selectedTabType = type;
        // The tabs must stand in the order of the enumeration's numbers; OnCreated relies on the
        // same order to turn a clicked tab back into a type.
        for (var i = 0; i < reinforcementsTypeTabs.Length; i++)
            reinforcementsTypeTabs[i].Activate(i == (int)type);
        details.ShowHintFor(type);
        _cachedItems.Fill(
            offers, (card, offer) => card.FillWith(offer, _unitsIcons.GetSmallIcon(offer.unitsType, offer.unitsLevel), _flag));
        itemsArea.ScrollToTop();
        // Comes last because selecting raises OnSelectedReinforcementsEntityChanged with the
        // card's id, which the card has only after it is filled.
        SelectItem(_cachedItems[0]);
    }

    public void FillDetailedInfo(IReinforcementsDetailedInfo info) =>
        details.FillWith(info, _unitsIcons.GetBigIcon(info.unitsType, info.unitsLevel));

    public void SetResourcesAmount(int amount)
    {
        resourcesTotalLabel.Text = amount.ToShortText();
        details.SetResourcesAmount(amount);
    }

    public void ShowResetCooldownButton(bool show, int withPrice)
    {
        resetCooldownButton.Visible = show;
        resetCooldownPriceLabel.Text = withPrice.ToText();
    }

    /// <summary>
    /// Searches only the cards now shown; an id that is not among them is passed over.
    /// </summary>
    public void ShowCooldownCurtainFor(string id, int turnsTillUnlock) =>
        _cachedItems.Shown.FirstOrDefault(card => card.connectedEntityId == id)?.ShowCooldown(turnsTillUnlock);

    public void RemoveCooldownCurtains()
    {
        foreach (var card in _cachedItems.Shown)
            card.ShowCooldown(turns: 0);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _cachedItems = new ViewList<ReinforcementsItem>(this, item, itemsContainer, card => card.OnClick += ItemTouched);
        foreach (var tab in reinforcementsTypeTabs)
            tab.OnClick += clicked => ReinforcementsTabClicked((ReinforcementsType)Array.IndexOf(reinforcementsTypeTabs, clicked));
        details.OnBuy += BuyButtonClicked;
        moreResourcesButton.Click += (_, _) => IncreaseResourcesAmountButtonClicked();
        resetCooldownButton.Click += (_, _) => ResetCooldownButtonClicked();
    }

    private void IncreaseResourcesAmountButtonClicked() => OnBuyMoreResources?.Invoke();

    private void ResetCooldownButtonClicked() => OnResetReinforcementsCooldown?.Invoke();

    /// <summary>
    /// Relies on a card being selected, which FillWith sees to.
    /// </summary>
    private void BuyButtonClicked() => OnBuyReinforcements?.Invoke(_selectedItem!.connectedEntityId);

    private void ReinforcementsTabClicked(ReinforcementsType type)
    {
        // The new type is not stored here. It changes when FillWith is called with it, so until
        // then another touch raises the event again.
        if (type != _selectedTabType)
            OnSelectedReinforcementsTypeChanged?.Invoke(type);
    }

    /// <summary>
    /// A player's touch raises OnSelectedReinforcements as well, while the selection made by
    /// FillWith raises the entity event alone.
    /// </summary>
    private void ItemTouched(ReinforcementsItem card)
    {
        if (card == _selectedItem)
            return;
        OnSelectedReinforcements?.Invoke();
        SelectItem(card);
    }

    private void SelectItem(ReinforcementsItem card)
    {
        // The old card is cleared before the new one is marked: after a refill both can be the
        // same card, and the other order would leave it unmarked.
        _selectedItem?.ShowSelection(isSelected: false);
        _selectedItem = card;
        card.ShowSelection(isSelected: true);
        OnSelectedReinforcementsEntityChanged?.Invoke(card.connectedEntityId);
    }
}

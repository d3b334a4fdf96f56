namespace MapRoom.Economy;

/// <summary>The selected offer: its units' strengths, and either the button that buys it or the reason why there is none.</summary>
public sealed class ReinforcementsDetailsSheet : View
{
    private TextLabel selectedUnitsTypeHeader = null!, selectedUnitsBuyPriceLabel = null!;
    private TextLabel arrivalHint = null!, landingTroopsHint = null!, refusal = null!;
    private Picture selectedUnitIcon = null!;
    private Flag selectedUnitFlagIcon = null!;
    private ReinforcementsParamsList selectedUnitsParamsList = null!;
    private Plate buyButton = null!;
    private IGeneralGameConfig _config = null!;
    private int _price, _resources;
    private string _arrivalTerm = "";

    public event Action? OnBuy;

    [Inject]
    public void Construct(IGeneralGameConfig config) => _config = config;

    public void SetFlag(Sprite? flag) => selectedUnitFlagIcon.Sprite = flag;

    public void SetResourcesAmount(int amount)
    {
        _resources = amount;
        ShowPrice();
    }

    public void ShowHintFor(ReinforcementsType type)
    {
        landingTroopsHint.Visible = type == ReinforcementsType.LandingTroops;
        arrivalHint.Visible = !landingTroopsHint.Visible;
        (_arrivalTerm, var cooldown) = type == ReinforcementsType.NavyTroops
            ? ("battle/ID_REINFORCEMENTS_NAVY_HINT", _config.dockProvincesUnlockCooldown)
            : ("battle/ID_REINFORCEMENTS_LAND_HINT", _config.strategicalProvincesUnlockCooldown);
        arrivalHint.SetParameter("TURNS", cooldown.ToText());
    }

    public void FillWith(IReinforcementsDetailedInfo info, string icon)
    {
        selectedUnitsTypeHeader.Text = info.unitsTitle;
        selectedUnitIcon.Name = icon;
        selectedUnitsParamsList.FillWith(info.unitParameters);
        arrivalHint.Term = info.arrivesAnywhere ? "battle/ID_REINFORCEMENTS_ANYWHERE_HINT" : _arrivalTerm;
        _price = info.buyPrice;
        ShowPrice();
        buyButton.Visible = info is { turnsTillUnlock: 0, isBlocked: false };
        refusal.Visible = !buyButton.Visible;
        refusal.Term = info.isBlocked ? "battle/ID_REINFORCEMENTS_BLOCKED" : "battle/ID_REINFORCEMENTS_WAITING";
        refusal.SetParameter("VALUE", info.turnsTillUnlock.ToText());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        buyButton.Click += (_, _) => OnBuy?.Invoke();
    }

    private void ShowPrice()
    {
        selectedUnitsBuyPriceLabel.Text = _price.ToText();
        selectedUnitsBuyPriceLabel.Tone = _price > _resources ? Tone.Foe : Tone.Main;
    }
}

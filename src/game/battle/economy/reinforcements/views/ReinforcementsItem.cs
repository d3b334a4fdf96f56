namespace MapRoom.Economy;

/// <summary>The card of one offer. One that cannot be bought is grey, but can still be selected to read why.</summary>
public sealed class ReinforcementsItem : PlateView<ReinforcementsItem>
{
    private Picture troopsIcon = null!, blockedSign = null!;
    private Flag flagIcon = null!;
    private TextLabel unitsNameLabel = null!, unitsAmountLabel = null!, hirePriceLabel = null!;
    private Row price = null!;
    private ReinforcementsCooldownPanel cooldownLockPanel = null!;
    private IReinforcementStateInfo _offer = null!;

    public string connectedEntityId => _offer.reinforcementsId;

    public void FillWith(IReinforcementStateInfo offer, string icon, Sprite? flag)
    {
        _offer = offer;
        troopsIcon.Name = icon;
        flagIcon.Sprite = flag;
        unitsNameLabel.Text = offer.unitsName;
        unitsAmountLabel.Text = $"× {offer.unitsTotal}";
        blockedSign.Visible = offer.isBlocked;
        ShowCooldown(offer.turnsTillUnlock);
    }

    public void ShowCooldown(int turns)
    {
        cooldownLockPanel.ShowFor(turns);
        price.Visible = turns <= 0;
        hirePriceLabel.Text = _offer.hirePrice.ToText();
        flagIcon.Grey = blockedSign.Visible || turns > 0;
        UpdateLook();
    }

    public void ShowSelection(bool isSelected)
    {
        SetSelected(isSelected);
        UpdateLook();
    }

    /// <summary>The grey plate has no selected look.</summary>
    private void UpdateLook() => plate.SetLook(flagIcon.Grey && !isSelected ? "cardLocked" : "card");
}

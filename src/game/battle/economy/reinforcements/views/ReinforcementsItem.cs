namespace MapRoom.Economy;

/// <summary>The card of one offer. One that cannot be bought is grey, but can still be selected to read why.</summary>
public sealed class ReinforcementsItem : PlateView<ReinforcementsItem>
{
    private Picture troopsIcon = null!, blockedSign = null!;
    private Flag flagIcon = null!;
    private TextLabel unitsAmountLabel = null!, hirePriceLabel = null!;
    private ReinforcementsCooldownPanel cooldownLockPanel = null!;
    private bool _isBlocked;

    public string connectedEntityId { get; private set; } = "";

    public void FillWith(IReinforcementStateInfo offer, string icon, Sprite? flag)
    {
        connectedEntityId = offer.reinforcementsId;
        troopsIcon.Name = icon;
        flagIcon.Sprite = flag;
        unitsAmountLabel.Text = $"× {offer.unitsTotal}";
        hirePriceLabel.Text = offer.hirePrice.ToText();
        blockedSign.Visible = _isBlocked = offer.isBlocked;
        ShowCooldown(offer.turnsTillUnlock);
    }

    public void ShowCooldown(int turns)
    {
        cooldownLockPanel.ShowFor(turns);
        flagIcon.Grey = _isBlocked || turns > 0;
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

namespace MapRoom.Diplomacy;

/// <summary>One number between two buttons. Closing it is the answer.</summary>
public sealed class DiplomacyAmountChooseWidget : GuiWidget, IDiplomacyAmountChooseView
{
    private Picture icon = null!;
    private TextLabel textLocalizer = null!, currentAmount = null!, minMaxText = null!;
    private DiplomacyAmountButton lessButton = null!, moreButton = null!;

    public event AmountChangeButtonClicked? OnLessButtonClick;
    public event AmountChangeButtonClicked? OnMoreButtonClick;
    public event AmountChangeButtonHold? OnLessButtonHold;
    public event AmountChangeButtonHold? OnMoreButtonHold;

    public void Show(DiplomacyAction diplomacyAction)
    {
        icon.Name = diplomacyAction.GetIconName();
        textLocalizer.Term = "diplomacy/ID_AMOUNT_" + diplomacyAction.ToString().ToUpperInvariant();
        Open();
    }

    public void SetAmount(int amount)
    {
        currentAmount.Text = amount.ToText();
        minMaxText.Visible = false;
    }

    public void SetDecreaseButtonEnabled(bool enabled) => lessButton.SetEnabled(enabled);

    public void SetIncreaseButtonEnabled(bool enabled) => moreButton.SetEnabled(enabled);

    public void ShowMinMaxLabel(bool max)
    {
        minMaxText.Term = max ? "diplomacy/ID_MAX_CHOOSE_AMOUNT" : "diplomacy/ID_MIN_CHOOSE_AMOUNT";
        minMaxText.Visible = true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        lessButton.OnClick += _ => OnLessButtonClick?.Invoke();
        moreButton.OnClick += _ => OnMoreButtonClick?.Invoke();
        lessButton.OnHold += tick => OnLessButtonHold?.Invoke(tick);
        moreButton.OnHold += tick => OnMoreButtonHold?.Invoke(tick);
    }
}

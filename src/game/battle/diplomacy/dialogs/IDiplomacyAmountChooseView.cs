namespace MapRoom.Diplomacy;

public delegate void AmountChangeButtonClicked();

/// <summary>The ticks of one hold count from 1.</summary>
public delegate void AmountChangeButtonHold(int holdTick);

public interface IDiplomacyAmountChooseView : IDisposable
{
    event AmountChangeButtonClicked OnLessButtonClick;

    event AmountChangeButtonClicked OnMoreButtonClick;

    event AmountChangeButtonHold OnLessButtonHold;

    event AmountChangeButtonHold OnMoreButtonHold;

    event GuiWidgetClosedDelegate OnClosed;

    void Show(DiplomacyAction diplomacyAction);

    /// <summary>Also hides the word for a limit.</summary>
    void SetAmount(int amount);

    void SetDecreaseButtonEnabled(bool enabled);

    void SetIncreaseButtonEnabled(bool enabled);

    void ShowMinMaxLabel(bool max);
}

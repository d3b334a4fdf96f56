using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Stands in for the dialogs of the user's actions, and answers them at once.</summary>
internal sealed class Negotiator : IDiplomacyAmountChooseView, IDiplomacyWaitingView, IDivisionsToLendSelector
{
    /// <summary>Rolls that decide any chance between 0 and 1.</summary>
    public const double Yes = 0, No = 1;

    public Negotiator(SmallBattlePlan plan)
    {
        plan.Windows.Add<IDiplomacyAmountChooseView>(this);
        plan.Windows.Add<IDiplomacyWaitingView>(this);
        plan.Installers.Add(new Bindings(container => container.BindInstance<IDivisionsToLendSelector>(this)));
    }

    public event AmountChangeButtonClicked? OnMoreButtonClick;

    private event GuiWidgetClosedDelegate? AmountClosed, WaitingClosed;

    public event AmountChangeButtonClicked OnLessButtonClick { add { } remove { } }
    public event AmountChangeButtonHold OnLessButtonHold { add { } remove { } }
    public event AmountChangeButtonHold OnMoreButtonHold { add { } remove { } }
    public event ActionResultSoundPlayDelegate OnPlayResultSound { add { } remove { } }

    event GuiWidgetClosedDelegate IDiplomacyAmountChooseView.OnClosed { add => AmountClosed += value; remove => AmountClosed -= value; }
    event GuiWidgetClosedDelegate IDiplomacyWaitingView.OnClosed { add => WaitingClosed += value; remove => WaitingClosed -= value; }

    /// <summary>How often he clicks "more" before he confirms an amount.</summary>
    public int MoreClicks { get; set; }

    /// <summary>He lends from the first province offered; 0 cancels.</summary>
    public int UnitsToLend { get; set; } = 2;

    public int TurnsToLend { get; set; } = 2;

    public List<IDiplomacyWaitingInfo> Answers { get; } = [];

    public void SelectFrom(IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> availableProvinces, int totalEmptySlots,
        DivisionsToLendChosen chosenCallback, ChooseDivisionsToLendCancelled cancelledCallback)
    {
        var (provinceId, units) = availableProvinces.First();
        if (UnitsToLend == 0)
            cancelledCallback();
        else
            chosenCallback(provinceId, [.. units.Take(Math.Min(UnitsToLend, totalEmptySlots))], TurnsToLend);
    }

    public void Show(DiplomacyAction diplomacyAction)
    {
        for (var left = MoreClicks; left > 0; left--)
            OnMoreButtonClick?.Invoke();
        AmountClosed?.Invoke(null!);
    }

    public void Show(IDiplomacyWaitingInfo info)
    {
        Answers.Add(info);
        WaitingClosed?.Invoke(null!);
    }

    public void SetAmount(int amount) { }
    public void SetDecreaseButtonEnabled(bool enabled) { }
    public void SetIncreaseButtonEnabled(bool enabled) { }
    public void ShowMinMaxLabel(bool max) { }
    public void Dispose() { }
}

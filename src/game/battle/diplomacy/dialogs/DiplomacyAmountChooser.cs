namespace MapRoom.Diplomacy;

public sealed class DiplomacyAmountChooser : BaseObject, IDiplomacyAmountChooser, IDisposable
{
    /// <summary>After so many ticks a held button steps ten times as far.</summary>
    private const int HOLD_SPEED_STEP = 15;

    private readonly IDiplomacyAmountChooseModel _model;
    private readonly LazyWindow<IDiplomacyAmountChooseView> _window;
    private DiplomacyActionAmountChosen? _onAmountChosen;

    public DiplomacyAmountChooser(IGuiWidgetLoader guiWidgetLoader, IDiplomacyAmountChooseModel model)
    {
        _model = model;
        _window = new(guiWidgetLoader, "prefab/ui/widget/diplomacy_amount", Connect);
    }

    public void ShowFor(DiplomacyAction diplomacyAction, DiplomacyActionAmountChosen onAmountChosen, Action? otherwise)
    {
        _model.SetStartAmount(diplomacyAction);
        if (_model.maxAmount < 1)
            throw new InvalidOperationException($"There is no amount to choose for {diplomacyAction}: the maximum is {_model.maxAmount}.");
        _onAmountChosen = onAmountChosen;
        _window.Use(view =>
        {
            ShowAmount(view);
            view.Show(diplomacyAction);
        }, otherwise);
    }

    public void Dispose() => _window.Dispose();

    private static double GetHoldStep(int holdTick) => Math.Pow(10, holdTick / HOLD_SPEED_STEP);

    private void Connect(IDiplomacyAmountChooseView view)
    {
        view.OnClosed += _ => ReportAmount();
        view.OnLessButtonClick += () => ChangeBy(step: -1, view);
        view.OnMoreButtonClick += () => ChangeBy(step: 1, view);
        view.OnLessButtonHold += tick => ChangeBy(-GetHoldStep(tick), view);
        view.OnMoreButtonHold += tick => ChangeBy(GetHoldStep(tick), view);
    }

    private void ChangeBy(double step, IDiplomacyAmountChooseView view)
    {
        _model.currentAmount = (int)Math.Clamp(_model.currentAmount + step, _model.minAmount, _model.maxAmount);
        ShowAmount(view);
    }

    private void ShowAmount(IDiplomacyAmountChooseView view)
    {
        var isLeast = _model.currentAmount == _model.minAmount;
        var isMost = _model.currentAmount == _model.maxAmount;
        view.SetAmount(_model.currentAmount);
        view.SetDecreaseButtonEnabled(!isLeast);
        view.SetIncreaseButtonEnabled(!isMost);
        if (isLeast || isMost)
            view.ShowMinMaxLabel(isMost);
    }

    private void ReportAmount()
    {
        var onAmountChosen = _onAmountChosen;
        _onAmountChosen = null;
        onAmountChosen?.Invoke(_model.currentAmount);
    }
}

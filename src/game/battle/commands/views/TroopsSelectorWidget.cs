namespace MapRoom.Commands;

/// <summary>All units that could take part, a card for each.</summary>
public sealed class TroopsSelectorWidget : GuiWidget, ITroopsSelectorView
{
    private TextLabel titleLabel = null!, amountLabel = null!;
    private Picture titleIcon = null!;
    private BattleCommandUnitButton[] unitsButtons = null!;
    private Plate acceptedButton = null!, close = null!;
    private int _maxUnitsAmount;

    public event TroopsSelectedDelegate? OnTroopsSelected;

    private int selectedUnitsAmount => unitsButtons.Count(button => button.isSelected);

    public void Show() => Open();

    public void FillWith(BattleCommandType commandType, IReadOnlyList<IBattleCommandTroopsInfo> availableTroops, int freePlaces)
    {
        titleLabel.Term = $"battle/ID_COMMAND_{commandType.ToString().ToUpperInvariant()}_TITLE";
        titleIcon.Name = commandType == BattleCommandType.Lend ? "action_offer_divisions" : $"cmd_{commandType.ToString().ToLowerInvariant()}";
        _maxUnitsAmount = freePlaces;
        foreach (var button in unitsButtons)
            button.SetEmptyButton(true);
        foreach (var (button, info) in unitsButtons.Zip(availableTroops))
        {
            button.FillWith(info);
            button.SetSelected(info.isSelected && selectedUnitsAmount < _maxUnitsAmount);
        }
        ShowAmount();
        acceptedButton.Enabled = true;
    }

    public override void ProcessBackButtonPressedEvent()
    {
        base.ProcessBackButtonPressedEvent();
        Close();
        OnTroopsSelected?.Invoke(null);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in unitsButtons)
            button.OnClick += OnUnitButtonClick;
        acceptedButton.Click += (_, _) => AcceptedButtonClicked();
        close.Click += (_, _) => ProcessBackButtonPressedEvent();
    }

    private void OnUnitButtonClick(BattleCommandUnitButton button)
    {
        button.SetSelected(!button.isSelected && selectedUnitsAmount < _maxUnitsAmount);
        acceptedButton.Enabled = selectedUnitsAmount > 0;
        ShowAmount();
    }

    private void ShowAmount() => amountLabel.Text = $"{selectedUnitsAmount} / {_maxUnitsAmount}";

    private void AcceptedButtonClicked()
    {
        Close();
        var selected = unitsButtons.Where(button => button.isSelected).Select(button => button.unitId).ToArray();
        OnTroopsSelected?.Invoke(selected.Length > 0 ? selected : null);
    }
}

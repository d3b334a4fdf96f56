namespace MapRoom.Commands;

/// <summary>All units that could take part, a card for each.</summary>
public sealed class TroopsSelectorWidget : GuiWidget, ITroopsSelectorView
{
    private static readonly TroopsSelectorWidgetTitle[] titleLocalizationIds =
    [
        new(BattleCommandType.Relocate, "battle/ID_COMMAND_RELOCATE_TITLE"),
        new(BattleCommandType.Attack, "battle/ID_COMMAND_ATTACK_TITLE"),
        new(BattleCommandType.Support, "battle/ID_COMMAND_SUPPORT_TITLE"),
        new(BattleCommandType.Blow, "battle/ID_COMMAND_BLOW_TITLE"),
        new(BattleCommandType.Lend, "battle/ID_COMMAND_LEND_TITLE"),
    ];

    private static readonly TroopsSelectorWidgetTitleIcon[] titleIcons =
    [
        new(BattleCommandType.Relocate, "cmd_relocate"),
        new(BattleCommandType.Attack, "cmd_attack"),
        new(BattleCommandType.Support, "cmd_support"),
        new(BattleCommandType.Blow, "cmd_blow"),
        new(BattleCommandType.Lend, "action_offer_divisions"),
    ];

    private TextLabel titleLabel = null!, amountLabel = null!;
    private Picture titleIcon = null!;
    private BattleCommandUnitButton[] unitsButtons = null!;
    private Plate acceptedButton = null!;
    private int _maxUnitsAmount;

    public event TroopsSelectedDelegate? OnTroopsSelected;

    private int selectedUnitsAmount => unitsButtons.Count(button => button.isSelected);

    public void Show() => Open();

    public void FillWith(BattleCommandType commandType, IReadOnlyList<IBattleCommandTroopsInfo> availableTroops, int freePlaces)
    {
        titleLabel.Term = titleLocalizationIds.First(title => title.commandType == commandType).titleLocalizationId;
        titleIcon.Name = titleIcons.First(icon => icon.commandType == commandType).sprite;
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

    protected override void CloseButtonClicked() => ProcessBackButtonPressedEvent();

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in unitsButtons)
            button.OnClick += OnUnitButtonClick;
        acceptedButton.Click += (_, _) => AcceptedButtonClicked();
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

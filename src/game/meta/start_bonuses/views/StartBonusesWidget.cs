namespace MapRoom.Meta;

public sealed class StartBonusesWidget : GuiWidget, IStartBonusesView
{
    private StartBonusItem[] bonusesItems = null!;
    private TextLabel userLevelParams = null!;
    private Plate start = null!, previousButton = null!, nextButton = null!;
    private InputService _input = null!;

    public event StartMissionWithBonusesDelegate? OnStartButtonClick;
    public event SwitchStartBonusesDelegate? OnPreviousButtonClick;
    public event SwitchStartBonusesDelegate? OnNextButtonClick;
    public event StartBonusClickDelegate? OnStartBonusClick;

    [Inject]
    public void Construct(InputService input) => _input = input;

    public void Show(int userLevel)
    {
        userLevelParams.SetParameter("LEVEL", userLevel.ToText());
        Open();
    }

    public void FillWith(IReadOnlyList<IStartBonusInfo> bonuses) => bonusesItems.Fill(bonuses, (slot, data) => slot.FillWith(data));

    public void ShowPreviousButton(bool show) => previousButton.Visible = show;

    public void ShowNextButton(bool show) => nextButton.Visible = show;

    protected override void OnCreated()
    {
        base.OnCreated();
        start.Click += (_, _) => OnStartButtonClick?.Invoke();
        previousButton.Click += (_, _) => OnPreviousButtonClick?.Invoke();
        nextButton.Click += (_, _) => OnNextButtonClick?.Invoke();
        foreach (var item in bonusesItems)
            item.OnClick += StartBonusClick;
    }

    private void StartBonusClick(StartBonusItem clicked)
    {
        var isSelected = !clicked.isSelected;
        bonusesItems.SelectOnly(isSelected ? clicked : null);
        _input.WaitUntilSeen(InputService.DoubleClickSeconds); // a double click would take the choice back
        OnStartBonusClick?.Invoke(Array.IndexOf(bonusesItems, clicked), isSelected);
    }
}

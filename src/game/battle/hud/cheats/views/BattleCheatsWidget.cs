namespace MapRoom.Hud;

public delegate void ChangeAmountDelegate(int value);
public delegate void StartSpecialTaskDelegate(int id);
public delegate void DiplomacyOffersAcceptionDelegate(bool always);
public delegate void UserTroopsAlwaysWinConditionDelegate(bool always);

public sealed class BattleCheatsWidget : GuiWidget
{
    private AmountRow resourcesChangeAmount = null!, diplomacyPointsChangeAmount = null!, fatigueChangePercent = null!;
    private AmountRow experiencePointsReward = null!, specialTask = null!;
    private Switch offersAcception = null!, troopsAlwaysWin = null!;
    private Plate aiCheatsButton = null!, addTroopsButton = null!;
    private AiCheatsPanel aiCheatsPanel = null!;
    private AddTroopsPanel addTroopsPanel = null!;

    public event ChangeAmountDelegate? OnResourcesAmountChanged;
    public event ChangeAmountDelegate? OnDiplomacyPointsChanged;
    public event ChangeAmountDelegate? OnReadinessChanged;
    public event ChangeAmountDelegate? OnExperiencePointsRewardChanged;
    public event StartSpecialTaskDelegate? OnStartSpecialTask;
    public event DiplomacyOffersAcceptionDelegate? OnDiplomacyOffersAcceptionChanged;
    public event UserTroopsAlwaysWinConditionDelegate? OnUserTroopsAlwaysWinConditionChanged;

    public void Show()
    {
        ShowOnly(null);
        Open();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourcesChangeAmount.OnApplied += amount => OnResourcesAmountChanged?.Invoke(amount ?? 0);
        diplomacyPointsChangeAmount.OnApplied += amount => OnDiplomacyPointsChanged?.Invoke(amount ?? 0);
        fatigueChangePercent.OnApplied += amount => OnReadinessChanged?.Invoke(amount ?? 0);
        experiencePointsReward.OnApplied += amount => OnExperiencePointsRewardChanged?.Invoke(amount ?? 0);
        specialTask.OnApplied += id => OnStartSpecialTask?.Invoke(id ?? 0);
        offersAcception.FlipOnClick(isOn => OnDiplomacyOffersAcceptionChanged?.Invoke(isOn));
        troopsAlwaysWin.FlipOnClick(isOn => OnUserTroopsAlwaysWinConditionChanged?.Invoke(isOn));
        aiCheatsButton.Click += (_, _) => ShowOnly(aiCheatsPanel);
        addTroopsButton.Click += (_, _) => ShowOnly(addTroopsPanel);
    }

    /// <summary>The two panels share one place.</summary>
    private void ShowOnly(View? panel)
    {
        aiCheatsPanel.SetActive(panel == aiCheatsPanel);
        addTroopsPanel.SetActive(panel == addTroopsPanel);
    }
}

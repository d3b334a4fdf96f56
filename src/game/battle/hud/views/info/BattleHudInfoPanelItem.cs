using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

public sealed class BattleHudInfoPanelItem : BattleHudItem
{
    private BattleHudCountryFlagItem playerFlag = null!;
    private BattleHudReadinessItem readiness = null!;
    private BattleHudDateItem date = null!;
    private BattleHudMissionItem mission = null!;
    private BattleHudResourcesItem resourcesAmount = null!;
    private Widget hint = null!;
    private TextLabel message = null!;
    private IBattleStateInfo _battleInfo = null!;
    private IBattleTaskInfo _battleTaskInfo = null!;

    public event FlagClickedDelegate? OnFlagClicked;

    /// <summary>The panel is there for every player.</summary>
    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
    }

    public void FillWith(IBattleStateInfo battleInfo, IBattleTaskInfo battleTaskInfo)
    {
        _battleInfo = battleInfo;
        _battleTaskInfo = battleTaskInfo;
        Root.BringToBack();
        UpdateFlag();
        UpdateBattleHud();
    }

    public void UpdateBattleHud()
    {
        date.Show(_battleInfo.turnNumber, _battleInfo.turnDate);
        UpdateUserResourcesAmount();
        UpdateTaskInfo();
        UpdateReadiness();
    }

    public void UpdateFlag() => playerFlag.Show(_battleInfo.currentPlayerFlag, _battleInfo.currentPlayerNameId);

    public void UpdateUserResourcesAmount() => resourcesAmount.Show(_battleInfo.userResources);

    public void UpdateReadiness() => readiness.Show(_battleInfo.userReadiness);

    public void UpdateTaskInfo()
    {
        _battleTaskInfo.VictoryGoalCounterChanged();
        mission.Show(_battleTaskInfo);
    }

    public void ShowTaskInfo(string counterType, int value)
    {
        _battleTaskInfo.ShowCounter(counterType, value);
        mission.Show(_battleTaskInfo);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        playerFlag.OnClick += _ => OnFlagClicked?.Invoke();
        foreach (var element in new BattleHudInfoPanelItemElement[] { readiness, date, mission, resourcesAmount })
        {
            element.OnHold += ShowHint;
            element.OnRelease += _ => hint.Visible = false;
        }
    }

    private void ShowHint(BattleHudInfoPanelItemElement element)
    {
        message.Term = element.hintId;
        hint.AlignWith(element.Root);
        hint.Visible = true;
    }
}

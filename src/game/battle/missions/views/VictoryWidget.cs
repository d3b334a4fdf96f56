namespace MapRoom.Missions;

public sealed class VictoryWidget : GuiWidget, IVictoryView
{
    private TextLabel mission = null!, ipReward = null!, expReward = null!;
    private Plate leaveButton = null!, continueButton = null!;
    private Flag flag = null!;
    private IBattle _battle = null!;
    private IBattleConfig _battleConfig = null!;

    public event UserLeftGameDelegate? OnGameLeft;
    public event UserContinuedGameDelegate? OnContinue;

    [Inject]
    public void Construct(IBattle battle, IBattleConfig battleConfig)
    {
        _battle = battle;
        _battleConfig = battleConfig;
    }

    public void Show(IVictoryRewardInfo victoryRewardInfo)
    {
        flag.Sprite = _battle.userPlayer.country.GetFlag(CountryFlag.Big);
        mission.Term = "ui/ID_MISSION_AND_TURN";
        mission.SetParameter("MISSION", _battleConfig.task.missionNameId);
        mission.SetParameter("TURN", _battle.turnNumber.ToString(CultureInfo.InvariantCulture));
        ipReward.Text = $"+{victoryRewardInfo.ipReward}";
        expReward.Text = $"+{victoryRewardInfo.expReward}";
        continueButton.Enabled = victoryRewardInfo.gameCanBeContinued;
        Open();
    }

    public override void ProcessBackButtonPressedEvent()
    {
        if (continueButton.Enabled)
            ContinueGameClick();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        leaveButton.Click += (_, _) => LeaveGameClick();
        continueButton.Click += (_, _) => ContinueGameClick();
    }

    private void LeaveGameClick()
    {
        Close();
        OnGameLeft?.Invoke();
    }

    private void ContinueGameClick()
    {
        Close();
        OnContinue?.Invoke();
    }
}

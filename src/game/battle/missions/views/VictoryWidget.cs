using Myra.Graphics2D.UI;

namespace MapRoom.Missions;

public sealed class VictoryWidget : GuiWidget, IVictoryView
{
    private const float PartSeconds = 0.2f;

    private TextLabel mission = null!, ipReward = null!, expReward = null!, closedReason = null!;
    private Plate leaveButton = null!, continueButton = null!;
    private Flag flag = null!;
    private Widget wreath = null!, word = null!, rewards = null!;
    private Tween? _entrance;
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

    /// <summary>Whoever leaves during the replay must not meet its news on the way.</summary>
    public override bool holdsReplay => true;

    public void Show(IVictoryRewardInfo victoryRewardInfo)
    {
        flag.Sprite = _battle.userPlayer.country.GetFlag(CountryFlag.Big);
        mission.Term = "ui/ID_MISSION_AND_TURN";
        mission.SetParameter("MISSION", _battleConfig.task.missionNameId);
        mission.SetParameter("TURN", _battle.turnNumber.ToText());
        ipReward.Text = $"+{victoryRewardInfo.ipReward}";
        expReward.Text = $"+{victoryRewardInfo.expReward}";
        continueButton.Enabled = victoryRewardInfo.gameCanBeContinued;
        closedReason.Visible = victoryRewardInfo.closedReasonId != null;
        closedReason.Term = victoryRewardInfo.closedReasonId;
        ChoosePrimaryButton();
        Open();
        Enter(wreath, word, rewards);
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

    private void ChoosePrimaryButton()
    {
        leaveButton.SetLook(continueButton.Enabled ? "secondary" : "primary");
        continueButton.SetLook(continueButton.Enabled ? "primary" : "secondary");
    }

    /// <summary>Animates the parts in one after another. The buttons are active from the start.</summary>
    private void Enter(params Widget[] parts)
    {
        _entrance?.Kill();
        foreach (var part in parts)
            part.Opacity = 0;
        _entrance = StartTween(new Sequence(Array.ConvertAll(parts, Appear)));
    }

    private static Tween Appear(Widget part) => ValueTween.Of(() => part.Opacity, value => part.Opacity = value, 1, PartSeconds);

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

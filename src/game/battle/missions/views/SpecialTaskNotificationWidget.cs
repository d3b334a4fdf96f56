using Myra.Graphics2D.UI;

namespace MapRoom.Missions;

public sealed class SpecialTaskNotificationWidget : GuiWidget, ISpecialTaskNotificationWidget
{
    private TextLabel statusLabel = null!, taskDescriptionLabel = null!, leaderNameLabel = null!;
    private TextLabel turnsLimitLabel = null!, rewardLabel = null!;
    private Widget additionalInfoGroup = null!, turnsLimitGroup = null!;
    private Picture leaderAvatar = null!, leaderFrame = null!, leaderReward = null!;
    private SpecialTaskNotificationViewClosedDelegate? _viewClosedCallback;

    public void SetLeader(IUserLeaderPortrait portrait)
    {
        leaderAvatar.Sprite = portrait.leaderAvatar;
        leaderFrame.Sprite = portrait.leaderLevelFrame;
        leaderReward.Sprite = portrait.leaderLevelReward;
        leaderNameLabel.Term = portrait.leaderNameLocalizationId;
    }

    public void FillForNew(string taskDescription, int turnsLimit, int taskReward) =>
        Fill("missions/ID_SPECIAL_TASK_ACTIVATED", Tone.Gold, taskDescription, turnsLimit, taskReward);

    public void FillForCompleted(string taskDescription, int taskReward) =>
        Fill("missions/ID_SPECIAL_TASK_COMPLETED", Tone.Good, taskDescription, turnsLimit: null, taskReward);

    public void FillForFailed(string taskDescription) =>
        Fill("missions/ID_SPECIAL_TASK_FAILED", Tone.Foe, taskDescription, turnsLimit: null, taskReward: null);

    public void Show(SpecialTaskNotificationViewClosedDelegate closedCallback)
    {
        _viewClosedCallback = closedCallback;
        Open();
    }

    protected override void BecameInvisible()
    {
        var closed = _viewClosedCallback;
        _viewClosedCallback = null;
        closed?.Invoke();
    }

    private void Fill(string statusTerm, Tone tone, string taskDescription, int? turnsLimit, int? taskReward)
    {
        statusLabel.Term = statusTerm;
        statusLabel.Tone = tone;
        taskDescriptionLabel.Text = taskDescription;
        additionalInfoGroup.Visible = taskReward != null;
        turnsLimitGroup.Visible = turnsLimit != null;
        turnsLimitLabel.SetParameter("LIMIT", (turnsLimit ?? 0).ToText());
        rewardLabel.SetParameter("REWARD", (taskReward ?? 0).ToText());
    }
}

namespace MapRoom.Hud;

public sealed class BattleHudMissionItem : BattleHudInfoPanelItemElement
{
    private Picture taskIcon = null!;
    private TextLabel taskCaption = null!, taskCounter = null!;
    private string? _missionHintId;

    public override string? hintId => _missionHintId;

    /// <summary>A number without an icon would say nothing.</summary>
    public void Show(IBattleTaskInfo taskInfo)
    {
        SetActive(taskInfo.taskIcon != null);
        taskIcon.Sprite = taskInfo.taskIcon;
        taskCaption.Term = taskInfo.captionId;
        taskCounter.Text = taskInfo.taskCounter;
        _missionHintId = taskInfo.messageHintId;
        ExplainToPointer();
    }
}

/*
 * Shows the chosen mission: its country, name, reward, goals, unlocks and cost. SetInfo fills
 * everything, and SetPlayButtonStatus then decides between the play button and the hint. The goals
 * sit in a collapse area that reports each toggle, and the unlocks group is shown or hidden in
 * answer to it. Fit raises that toggle as well, which is how a changed _hasUnlocks reaches the
 * screen.
 */
using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

/// <summary>Everything about the chosen mission.</summary>
public sealed class MissionInfoPanel : View
{
    private Flag flag = null!;
    private TextLabel countryName = null!, missionName = null!, reward = null!, unlocks = null!, unlockTasksTotal = null!,
        startCost = null!, viewHint = null!;
    private Container unlocksGroup = null!;
    private Plate playButton = null!;
    private MissionInfoPanelCollapseArea collapseArea = null!;
    /// <summary>
    /// Remembers whether there is anything to unlock, since the group's own visibility also depends
    /// on the collapse area.
    /// </summary>
    private bool _hasUnlocks;

    /// <summary>The text is not used.</summary>
    public event Action<string>? OnPlayMission;

    public void SetInfo(IFullMissionUIInfo missionInfo, string? missionNameId)
    {
        flag.Sprite = missionInfo.countryFlag;
        countryName.Term = missionInfo.countryNameId;
        // Null means that no task is selected; the name is hidden, and with it the hint of
        // SetPlayButtonStatus.
        missionName.Visible = missionNameId != null;
        missionName.Term = missionNameId;
        reward.Text = missionInfo.reward.ToText();
        collapseArea.SetGoals(missionInfo.victoryGoalDescription, missionInfo.defeatGoalDescription);
        unlockTasksTotal.SetParameter("TOTAL", missionInfo.unlockTasksTotal.ToText());
        _hasUnlocks = missionInfo.unlockTasksTotal > 0;
        unlocks.Text = missionInfo.unlocks;
        startCost.Text = "<sprite=\"text_icons\" name=\"influence_points\"> " + missionInfo.startCost;
        // Has to follow the assignment of _hasUnlocks: Fit collapses the area, and the toggle
        // handler reads the field to show or hide the group.
        collapseArea.Fit();
    }

    public void HideUnlockTasksGroup()
    {
        _hasUnlocks = false;
        collapseArea.Fit();
    }

    /// <summary>An open mission that cannot be played is only looked at: the player has to know why there is no button.</summary>
    public void SetPlayButtonStatus(bool isActive)
    {
        playButton.Visible = isActive;
        // Reads the visibility that SetInfo has set, so SetInfo must come first.
        viewHint.Visible = !isActive && missionName.Visible;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        collapseArea.OnToggled += isExpanded => unlocksGroup.Visible = _hasUnlocks && !isExpanded;
        playButton.Click += (_, _) => OnPlayMission?.Invoke("");
    }
}

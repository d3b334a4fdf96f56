using MapRoom.Missions;

namespace MapRoom.Meta;

/// <summary>The goals of a mission. When they are too long for their place, an arrow gives them that of the unlocks too.</summary>
public sealed class MissionInfoPanelCollapseArea : View
{
    private Column victoryGoals = null!, defeatGoals = null!;
    private Template goal = null!;
    private TextLabel allAreNeeded = null!;
    private ScrollArea goals = null!;
    private Plate arrow = null!;
    private Picture arrowPicture = null!;
    private ViewList<BattleGoalRow> _victoryGoals = null!, _defeatGoals = null!;
    private bool _expanded;

    /// <summary>Hides what would leave too little room for the goals.</summary>
    public event Action<bool>? OnToggled;

    private bool canExpand => goals.ScrollMaximum.Y > 0;

    public void SetGoals(string victory, string defeat)
    {
        allAreNeeded.Visible = victory.AsksForAll();
        BattleGoalRow.Fill(_victoryGoals, victory);
        BattleGoalRow.Fill(_defeatGoals, defeat);
    }

    /// <summary>After a fit the area is collapsed.</summary>
    public void Fit()
    {
        goals.ScrollToTop();
        Expand(false);
    }

    public void ExpandView() => Expand(!_expanded);

    protected override void OnCreated()
    {
        base.OnCreated();
        _victoryGoals = new ViewList<BattleGoalRow>(this, goal, victoryGoals);
        _defeatGoals = new ViewList<BattleGoalRow>(this, goal, defeatGoals);
        arrow.Click += (_, _) => ExpandView();
        goals.ArrangeUpdated += (_, _) => arrow.Visible = _expanded || canExpand;
    }

    private void Expand(bool isExpanded)
    {
        _expanded = isExpanded;
        arrowPicture.Rotation = isExpanded ? -90 : 90;
        OnToggled?.Invoke(isExpanded);
    }
}

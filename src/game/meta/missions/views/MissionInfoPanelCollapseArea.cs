using MapRoom.Missions;

namespace MapRoom.Meta;

/// <summary>The goals of a mission. When they are too long for their place, an arrow gives them that of the unlocks too.</summary>
public sealed class MissionInfoPanelCollapseArea : View
{
    private TextLabel[] victoryGoalTexts = null!, defeatGoalTexts = null!;
    private TextLabel allAreNeeded = null!;
    private Row[] victoryOrGroups = null!, defeatOrGroups = null!;
    private ScrollArea goals = null!;
    private Plate arrow = null!;
    private Picture arrowPicture = null!;
    private bool _expanded;

    /// <summary>Hides what would leave too little room for the goals.</summary>
    public event Action<bool>? OnToggled;

    private bool canExpand => goals.ScrollMaximum.Y > 0;

    public void SetGoals(string victory, string defeat)
    {
        allAreNeeded.Visible = victory.AsksForAll();
        FillGoals(victory, victoryGoalTexts, victoryOrGroups);
        FillGoals(defeat, defeatGoalTexts, defeatOrGroups);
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
        arrow.Click += (_, _) => ExpandView();
        goals.ArrangeUpdated += (_, _) => arrow.Visible = _expanded || canExpand;
    }

    private void Expand(bool isExpanded)
    {
        _expanded = isExpanded;
        arrowPicture.Rotation = isExpanded ? -90 : 90;
        OnToggled?.Invoke(isExpanded);
    }

    private static void FillGoals(string description, TextLabel[] texts, Row[] separators)
    {
        var goals = description.SplitAlternatives();
        for (var i = 0; i < texts.Length; i++)
        {
            texts[i].Visible = i < goals.Length;
            texts[i].Text = i < goals.Length ? goals[i] : "";
        }
        for (var i = 0; i < separators.Length; i++)
            separators[i].Visible = i < goals.Length - 1;
    }
}

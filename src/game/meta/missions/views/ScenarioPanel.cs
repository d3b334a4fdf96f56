/*
 * Shows one scenario with its icon, name, lock and selection frame, and reports a click with the
 * id it was last filled with. ScenarioWidget fills the panels and compares their ids to find the
 * selected one.
 */
using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

/// <summary>One scenario of a page.</summary>
public sealed class ScenarioPanel : View
{
    private Picture icon = null!, lockedSign = null!;
    private TextLabel scenarioName = null!;
    private Panel selected = null!;

    public event Action<string>? onClick;

    public string scenarioId { get; private set; } = "";

    /// <summary>
    /// ScenarioWidget takes the title of the selected scenario from here.
    /// </summary>
    public string? scenarioNameLoc => scenarioName.Term;

    /// <summary>
    /// Leaves the selection mark alone, so a refilled panel keeps its old mark until SetSelected is
    /// called.
    /// </summary>
    public void FillWith(IScenarioPanelInfo info)
    {
        scenarioId = info.scenarioId;
        icon.Sprite = info.icon;
        scenarioName.Term = info.scenarioNameLoc;
        SetLocked(info.isLocked);
    }

    public void SetLocked(bool isLocked) => lockedSign.Visible = isLocked;

    /// <summary>The picture covers the frame's own tick, so it lies on top once more.</summary>
    public void SetSelected(bool isSelected) => ((Plate)Root).Selected = selected.Visible = isSelected;

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => onClick?.Invoke(scenarioId);
    }
}

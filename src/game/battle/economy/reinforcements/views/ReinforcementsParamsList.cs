/*
 * Shows a unit's parameters as a column of panels, one made from the template for each parameter
 * that passes the filter.
 */
namespace MapRoom.Economy;

public sealed class ReinforcementsParamsList : View
{
    private Template paramPanel = null!;
    private ViewList<ReinforcementsParamPanel> _paramsPanels = null!;

    /// <summary>Leaves out what the unit's type can never have.</summary>
    public void FillWith(IReadOnlyList<ITroopsUnitParameterInfo> parameters) => _paramsPanels.Fill(
        [.. parameters.Where(parameter => parameter.value > 0 || parameter.maxValue > 0)], (panel, parameter) => panel.FillWith(parameter));

    protected override void OnCreated()
    {
        base.OnCreated();
        // The list needs the template and the root, so FillWith can only be called once this has
        // run.
        _paramsPanels = new ViewList<ReinforcementsParamPanel>(this, paramPanel, (Column)Root);
    }
}

using Myra.Graphics2D.UI;

namespace MapRoom.Commands;

public delegate void BattleCommandUnitButtonClickedDelegate(BattleCommandUnitButton button);

/// <summary>A unit's card that is picked with one click, or an empty place.</summary>
public sealed class BattleCommandUnitButton : View
{
    private Widget unit = null!;
    private Picture icon = null!;
    private TroopsUnitHealthBar healthBar = null!;

    public event BattleCommandUnitButtonClickedDelegate? OnClick;

    public int unitId { get; private set; }

    public bool isEmpty => !unit.Visible;

    public bool isSelected => card.Selected;

    private Plate card => (Plate)Root;

    public void FillWith(IBattleCommandTroopsInfo info)
    {
        SetEmptyButton(false);
        unitId = info.unitId;
        card.SetLook(info.isLended ? "lent" : "card");
        icon.Name = UnitTypeIcon.GetName(info.type);
        healthBar.FillWith(info.os, info.osFraction);
    }

    public void SetEmptyButton(bool isEmpty)
    {
        unit.Visible = card.Enabled = !isEmpty;
        card.Selected = false;
    }

    public void SetSelected(bool isSelected) => card.Selected = isSelected;

    protected override void OnCreated()
    {
        base.OnCreated();
        card.Click += (_, _) => OnClick?.Invoke(this);
    }
}

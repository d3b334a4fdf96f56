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

    public bool isSelected => buttonFrame.Selected;

    private Plate buttonFrame => (Plate)Root;

    public void FillWith(IBattleCommandTroopsInfo info)
    {
        SetEmptyButton(false);
        unitId = info.unitId;
        buttonFrame.SetLook(info.isLended ? "lent" : "card");
        icon.Name = UnitTypeIcon.GetName(info.type);
        healthBar.FillWith(info.os, info.osFraction);
    }

    public void SetEmptyButton(bool isEmpty)
    {
        unit.Visible = buttonFrame.Enabled = !isEmpty;
        buttonFrame.Selected = false;
    }

    public void SetSelected(bool isSelected) => buttonFrame.Selected = isSelected;

    protected override void OnCreated()
    {
        base.OnCreated();
        buttonFrame.Click += (_, _) => OnClick?.Invoke(this);
    }
}

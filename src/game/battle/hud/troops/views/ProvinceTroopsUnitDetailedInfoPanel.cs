namespace MapRoom.Hud;

public delegate void UnitHintActivatedDelegate(ProvinceTroopsUnitDetailedInfoPanel panel);

/// <summary>The small card of a unit. A click shows its name, a double click its details.</summary>
public class ProvinceTroopsUnitDetailedInfoPanel : TouchableView<ProvinceTroopsUnitDetailedInfoPanel>
{
    private Picture icon = null!;
    private TroopsUnitHealthBar healthBar = null!;

    public event UnitHintActivatedDelegate? OnHintActivated;

    public int connectedUnitId { get; private set; }

    public TroopsUnitType unitType { get; private set; }

    public bool isHintShown => card.Selected;

    protected Plate card => (Plate)Root;

    protected sealed override ProvinceTroopsUnitDetailedInfoPanel touchable => this;

    public virtual void FillWith(IProvinceTroopsUnitDetailedInfo info)
    {
        HideHint();
        connectedUnitId = info.unitId;
        unitType = info.type;
        card.SetLook(info.isLended ? "lent" : "card");
        icon.Name = UnitTypeIcon.GetName(info.type);
        healthBar.FillWith(info.os, info.osFraction);
    }

    public void HideHint() => card.Selected = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        card.Click += (_, _) => Touch();
        OnClicked += _ => ShowHint();
    }

    /// <summary>The second click takes the name away.</summary>
    private void ShowHint()
    {
        card.Selected = !card.Selected;
        OnHintActivated?.Invoke(this);
    }
}

namespace MapRoom.Hud;

public delegate void UnitHintActivatedDelegate(ProvinceTroopsUnitDetailedInfoPanel panel);

/// <summary>The small card of a unit. A click shows its name, a double click its details.</summary>
public sealed class ProvinceTroopsUnitDetailedInfoPanel : TouchableView<ProvinceTroopsUnitDetailedInfoPanel>
{
    private Picture icon = null!;
    private TroopsUnitHealthBar healthBar = null!;
    private bool _isLended;

    public event UnitHintActivatedDelegate? OnHintActivated;

    public int connectedUnitId { get; private set; }

    public TroopsUnitType unitType { get; private set; }

    public bool isHintShown { get; private set; }

    private Plate card => (Plate)Root;

    protected override ProvinceTroopsUnitDetailedInfoPanel touchable => this;

    public void FillWith(IProvinceTroopsUnitDetailedInfo info)
    {
        _isLended = info.isLended;
        HideHint();
        connectedUnitId = info.unitId;
        unitType = info.type;
        icon.Name = UnitTypeIcon.GetName(info.type);
        healthBar.FillWith(info.os, info.osFraction);
    }

    public void HideHint()
    {
        isHintShown = false;
        ShowFrame();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        card.Click += (_, _) => Touch();
        card.MouseLeft += (_, _) => Leave();
        OnClicked += _ => ShowHint();
    }

    /// <summary>The second click takes the name away.</summary>
    private void ShowHint()
    {
        isHintShown = !isHintShown;
        ShowFrame();
        OnHintActivated?.Invoke(this);
    }

    private void Leave()
    {
        if (isHintShown)
            ShowHint();
    }

    /// <summary>The look of a selected card would say that this unit goes, and the others stay.</summary>
    private void ShowFrame() => card.SetLook(isHintShown ? "named" : _isLended ? "lent" : "card");
}

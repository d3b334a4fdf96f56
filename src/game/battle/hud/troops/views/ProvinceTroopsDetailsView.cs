using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

public sealed class ProvinceTroopsDetailsView : GuiWidget, IProvinceTroopsDetailsView
{
    private Row unlockedUnitsGroup = null!, lockedUnitsGroup = null!;
    private Widget lockedUnitsMark = null!, noTroopInfoLabel = null!, unitHint = null!;
    private TextLabel unitName = null!;
    private Template unitPanel = null!;
    private ViewList<ProvinceTroopsUnitDetailedInfoPanel> _unlockedUnitsPanels = null!, _lockedUnitsPanels = null!;
    private IUnitsLocalizator _unitsLocalizator = null!;
    private bool _visible;

    public event ShowUnitParametersInfoDelegate? OnShowUnitParametersInfo;
    public event ProvinceTroopsDetailsLeftDelegate? OnLeft;

    /// <summary>The selection may end while a question about it is still open.</summary>
    public override bool closesBelowOthers => true;

    [Inject]
    public void Construct(IUnitsLocalizator unitsLocalizator) => _unitsLocalizator = unitsLocalizator;

    public void ShowFor(IProvinceTroopsDetailedInfo? info)
    {
        ShowName(of: null);
        noTroopInfoLabel.Visible = info == null;
        Fill(_unlockedUnitsPanels, unlockedUnitsGroup, info?.unlockedUnits ?? []);
        Fill(_lockedUnitsPanels, lockedUnitsGroup, info?.lockedUnits ?? []);
        lockedUnitsMark.Visible = lockedUnitsGroup.Visible;
        if (_visible)
            return;
        _visible = true;
        Open();
    }

    public void Hide()
    {
        if (!_visible)
            return;
        _visible = false;
        Close();
    }

    public override void ProcessBackButtonPressedEvent() => OnLeft?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        _unlockedUnitsPanels = new ViewList<ProvinceTroopsUnitDetailedInfoPanel>(this, unitPanel, unlockedUnitsGroup, Connect);
        _lockedUnitsPanels = new ViewList<ProvinceTroopsUnitDetailedInfoPanel>(this, unitPanel, lockedUnitsGroup, Connect);
    }

    private static void Fill(
        ViewList<ProvinceTroopsUnitDetailedInfoPanel> panels, Row group, IReadOnlyList<IProvinceTroopsUnitDetailedInfo> units)
    {
        group.Visible = units.Count > 0;
        panels.Fill(units, (panel, unit) => panel.FillWith(unit));
    }

    private void Connect(ProvinceTroopsUnitDetailedInfoPanel panel)
    {
        panel.OnHintActivated += ShowHint;
        panel.OnDoubleClicked += ShowParameters;
    }

    /// <summary>One name at a time.</summary>
    private void ShowHint(ProvinceTroopsUnitDetailedInfoPanel panel)
    {
        foreach (var other in _unlockedUnitsPanels.Shown.Concat(_lockedUnitsPanels.Shown))
            if (other != panel)
                other.HideHint();
        ShowName(panel.isHintShown ? panel : null);
    }

    private void ShowName(ProvinceTroopsUnitDetailedInfoPanel? of)
    {
        unitHint.Visible = of != null;
        if (of != null)
            unitName.Text = _unitsLocalizator.GetNameOfUnitsType(of.unitType);
    }

    private void ShowParameters(ProvinceTroopsUnitDetailedInfoPanel panel)
    {
        panel.HideHint();
        ShowHint(panel);
        OnShowUnitParametersInfo?.Invoke(panel.connectedUnitId);
    }
}

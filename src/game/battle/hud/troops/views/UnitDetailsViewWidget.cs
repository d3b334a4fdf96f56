namespace MapRoom.Hud;

public sealed class UnitDetailsViewWidget : GuiWidget, IUnitDetailsWidget
{
    private Picture unitTypeIcon = null!;
    private Flag flagIcon = null!;
    private TextLabel titleLabel = null!, descriptionLabel = null!, healthValue = null!;
    private TroopsUnitHealthBar healthBar = null!;
    private Column parameters = null!;
    private Template parameter = null!;
    private Plate releaseUnitButton = null!;
    private ViewList<UnitDetailsViewParamItem> _parameters = null!;

    public event Action? OnReleaseUnit;
    public event UnitDetailsCancelledDelegate? OnCancelled;

    public void FillWith(IUnitDetails details, Sprite? ownerFlag, bool allowReleaseUnit)
    {
        titleLabel.Text = details.title;
        descriptionLabel.Text = details.description;
        unitTypeIcon.Name = UnitTypeIcon.GetName(details.unitType);
        flagIcon.Sprite = ownerFlag;
        healthBar.FillWith(details.os, details.osFraction);
        healthValue.Text = $"{(int)(details.osFraction * 100)}%";
        healthValue.Tone = healthBar.fillColor;
        _parameters.Fill(details.parameters, (row, one) => row.FillWith(one.name, one.value));
        releaseUnitButton.Visible = allowReleaseUnit;
    }

    public void Show() => Open();

    public void ReleaseUnit() => OnReleaseUnit?.Invoke();

    protected override void BecameInvisible() => OnCancelled?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        releaseUnitButton.Click += (_, _) => ReleaseUnit();
        _parameters = new ViewList<UnitDetailsViewParamItem>(this, parameter, parameters);
    }
}

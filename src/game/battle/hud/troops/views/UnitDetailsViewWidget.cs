namespace MapRoom.Hud;

public sealed class UnitDetailsViewWidget : GuiWidget, IUnitDetailsWidget
{
    private Picture unitTypeIcon = null!;
    private Flag flagIcon = null!;
    private TextLabel titleLabel = null!, descriptionLabel = null!, healthValue = null!;
    private TroopsUnitHealthBar healthBar = null!;
    private Column parameters = null!;
    private Template parameter = null!;
    private ViewList<UnitDetailsViewParamItem> _parameters = null!;

    public event UnitDetailsCancelledDelegate? OnCancelled;

    public void FillWith(IUnitDetails details, Sprite? ownerFlag)
    {
        titleLabel.Text = details.title;
        descriptionLabel.Text = details.description;
        unitTypeIcon.Name = UnitTypeIcon.GetName(details.unitType);
        flagIcon.Sprite = ownerFlag;
        healthBar.FillWith(details.os, details.osFraction);
        healthValue.Text = $"{(int)(details.osFraction * 100)}%";
        healthValue.Tone = healthBar.fillColor;
        _parameters.Fill(details.parameters, (row, one) => row.FillWith(one.name, one.value));
    }

    public void Show() => Open();

    protected override void BecameInvisible() => OnCancelled?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        _parameters = new ViewList<UnitDetailsViewParamItem>(this, parameter, parameters);
    }
}

namespace MapRoom.Hud;

public sealed class UnitDetailsViewParamItem : View
{
    private TextLabel nameLabel = null!, valueLabel = null!;

    public void FillWith(string name, int value)
    {
        nameLabel.Text = name;
        valueLabel.Text = value.ToText();
    }
}

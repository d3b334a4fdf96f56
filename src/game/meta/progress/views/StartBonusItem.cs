namespace MapRoom.Meta;

/// <summary>One bonus on offer.</summary>
public sealed class StartBonusItem : View
{
    private TextLabel priceLabel = null!, arabicParameterLabel = null!, description = null!;
    private RomanNumberLabel romanParameterLabel = null!;
    private Picture icon = null!;
    private Flag flag = null!;

    public event Action<StartBonusItem>? OnStartBonusClick;

    public bool isSelected => ((Plate)Root).Selected;

    public void FillWith(IStartBonusInfo info)
    {
        priceLabel.Text = info.price.ToString(CultureInfo.InvariantCulture);
        arabicParameterLabel.Visible = info.parameterType == StartBonusParameterType.Arabic;
        arabicParameterLabel.Text = info.parameter.ToString(CultureInfo.InvariantCulture);
        romanParameterLabel.Visible = info.parameterType == StartBonusParameterType.Roman;
        romanParameterLabel.SetValue(info.parameter);
        icon.Sprite = info.icon;
        flag.Sprite = info.flag;
        description.Text = info.description;
        SetSelected(info.isSelected);
    }

    public void SetSelected(bool isSelected) => ((Plate)Root).Selected = isSelected;

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => OnStartBonusClick?.Invoke(this);
    }
}

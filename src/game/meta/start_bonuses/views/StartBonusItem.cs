namespace MapRoom.Meta;

/// <summary>One bonus on offer.</summary>
public sealed class StartBonusItem : PlateView<StartBonusItem>
{
    private TextLabel priceLabel = null!, arabicParameterLabel = null!, description = null!;
    private RomanNumberLabel romanParameterLabel = null!;
    private Picture icon = null!;
    private Flag flag = null!;

    public void FillWith(IStartBonusInfo info)
    {
        priceLabel.Text = info.price.ToText();
        arabicParameterLabel.Visible = info.parameterType == StartBonusParameterType.Arabic;
        arabicParameterLabel.Text = info.parameter.ToText();
        romanParameterLabel.Visible = info.parameterType == StartBonusParameterType.Roman;
        romanParameterLabel.SetValue(info.parameter);
        icon.Sprite = info.icon;
        flag.Sprite = info.flag;
        description.Text = info.description;
        SetSelected(info.isSelected);
    }
}

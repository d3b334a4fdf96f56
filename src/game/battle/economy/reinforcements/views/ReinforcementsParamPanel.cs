/*
 * Shows one unit parameter as a row of three labels: its localized name, its current value and,
 * after a slash, its maximum.
 */
namespace MapRoom.Economy;

public sealed class ReinforcementsParamPanel : View
{
    private TextLabel nameLabel = null!, currentValueLabel = null!, maxValueLabel = null!;

    public void FillWith(ITroopsUnitParameterInfo parameter)
    {
        nameLabel.Text = parameter.paramLocalizedName;
        currentValueLabel.Text = parameter.value.ToText();
        maxValueLabel.Text = $"/ {parameter.maxValue}";
    }
}

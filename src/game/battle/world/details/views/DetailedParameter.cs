/*
 * One parameter row of the details popup; SetParam overwrites both texts, so a row can be filled
 * again.
 */
namespace MapRoom.World;

public sealed class DetailedParameter : View
{
    private TextLabel labelText = null!, value = null!;

    public void SetParam(string paramLabel, string paramValue)
    {
        labelText.Text = paramLabel;
        value.Text = paramValue;
    }
}

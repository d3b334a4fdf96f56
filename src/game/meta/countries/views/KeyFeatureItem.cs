/*
 * Shows the icon of one key feature on a clickable plate.
 */
namespace MapRoom.Meta;

public sealed class KeyFeatureItem : PlateView<KeyFeatureItem>
{
    private Picture icon = null!;

    public void FillWith(Sprite sprite) => icon.Sprite = sprite;
}

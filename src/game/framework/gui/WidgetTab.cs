namespace MapRoom.Framework;

/// <summary>A tab of a window. The plate's selected look tells the active one.</summary>
public class WidgetTab : PlateView<WidgetTab>
{
    public void Activate(bool activate) => SetSelected(activate);
}

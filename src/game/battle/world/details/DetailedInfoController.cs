/*
 * Shows the details popup through one LazyWindow, filling the widget before showing it; Dispose
 * releases the popup by disposing that window.
 */
namespace MapRoom.World;

public sealed class DetailedInfoController(IGuiWidgetLoader guiWidgetLoader) : BaseObject, IDetailedInfoController, IDisposable
{
    private readonly LazyWindow<IDetailedInfoWidget> _window = new(guiWidgetLoader, "prefab/ui/widget/detailed_info");

    public void Show(IDetailedInfo detailedInfo) => _window.Use(view =>
    {
        view.FillWith(detailedInfo);
        view.Show();
    });

    public void Dispose() => _window.Dispose();
}

namespace MapRoom.Hud;

public sealed class UnitDetailsView : BaseObject, IUnitDetailsView, IDisposable
{
    private readonly IUnitDetailsViewModel _model;
    private readonly LazyWindow<IUnitDetailsWidget> _window;

    public UnitDetailsView(IUnitDetailsViewModel model, IGuiWidgetLoader widgetLoader)
    {
        _model = model;
        _window = new LazyWindow<IUnitDetailsWidget>(widgetLoader, "prefab/ui/widget/unit_details", Connect);
    }

    public void ShowFor(IPlayerArmyTroopsUnit unit, Sprite? ownerFlag, bool allowReleaseUnit) => _window.Use(view =>
    {
        _model.SetUnit(unit);
        view.FillWith(_model.unitDetails!, ownerFlag, allowReleaseUnit);
        view.Show();
    });

    public void Dispose() => _window.Dispose();

    private void Connect(IUnitDetailsWidget view)
    {
        view.OnCancelled += _model.ClearUnit;
        view.OnReleaseUnit += _model.ReleaseUnit;
        _model.OnUnitReleased += view.Close;
    }
}

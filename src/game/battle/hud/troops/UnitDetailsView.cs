namespace MapRoom.Hud;

public sealed class UnitDetailsView : BaseObject, IUnitDetailsView, IDisposable
{
    private readonly IUnitDetailsViewModel _model;
    private readonly LazyWindow<IUnitDetailsWidget> _window;

    public UnitDetailsView(IUnitDetailsViewModel model, IGuiWidgetLoader widgetLoader)
    {
        _model = model;
        _window = new LazyWindow<IUnitDetailsWidget>(widgetLoader, "prefab/ui/widget/unit_details", view => view.OnCancelled += model.ClearUnit);
    }

    public void ShowFor(IPlayerArmyTroopsUnit unit, Sprite? ownerFlag) => _window.Use(view =>
    {
        _model.SetUnit(unit);
        view.FillWith(_model.unitDetails!, ownerFlag);
        view.Show();
    });

    public void Dispose() => _window.Dispose();
}

namespace MapRoom.Hud;

/// <summary>Shows the units of the selected province.</summary>
public sealed class ProvinceTroopsDetails : BaseObject, IDisposable
{
    private readonly IProvinceTroopsDetailsModel _model;
    private readonly LazyWindow<IProvinceTroopsDetailsView> _window;

    public ProvinceTroopsDetails(IProvinceTroopsDetailsModel model, IGuiWidgetLoader guiWidgetLoader)
    {
        _model = model;
        _window = new LazyWindow<IProvinceTroopsDetailsView>(guiWidgetLoader, "prefab/ui/troops_info_panel", Connect);
        _window.Preload(); // loading it on demand would cancel the player's first drag
        model.OnTroopsSelected += info => _window.Use(view => view.ShowFor(info));
        model.OnTroopsSelectionCancelled += Hide;
    }

    public void Dispose() => _window.Dispose();

    private void Connect(IProvinceTroopsDetailsView view)
    {
        view.OnShowUnitParametersInfo += _model.ShowUnitParameters;
        view.OnLeft += _model.CancelSelection;
    }

    private void Hide()
    {
        _window.Cancel();
        _window.view?.Hide();
    }
}

namespace MapRoom.World;

/// <summary>Opens a country's page and explains its key features. V is the window, M its model.</summary>
public abstract class BaseCountryInfoController<V, M> : BaseObject, IDisposable
    where V : class, ICountryInfoView where M : IBaseCountryInfoModel
{
    private readonly LazyWindow<V> _window;
    private readonly IGuiEngine _guiEngine;

    protected BaseCountryInfoController(string viewAssetName, IGuiWidgetLoader widgetLoader, M model, IGuiEngine guiEngine)
    {
        (this.model, _guiEngine) = (model, guiEngine);
        _window = new LazyWindow<V>(widgetLoader, viewAssetName, Connect);
    }

    public event SoundPlayDelegate? OnKeyFeatureClick;

    protected M model { get; }

    /// <summary>The country that is shown.</summary>
    protected int countryId { get; private set; }

    public void Show(int countryId)
    {
        this.countryId = countryId;
        _window.Use(ShowView);
    }

    public void Dispose() => _window.Dispose();

    protected virtual void SubscribeCustomEvents(V view)
    {
    }

    protected virtual void ShowView(V view)
    {
        view.FillWithMainInfo(model.GetMainInfoFor(countryId));
        view.Show();
    }

    private void Connect(V view)
    {
        view.OnKeyFeatureItemSelected += ExplainKeyFeature;
        SubscribeCustomEvents(view);
    }

    private void ExplainKeyFeature(int index)
    {
        OnKeyFeatureClick?.Invoke();
        _guiEngine.ShowMessageDialog(model.GetKeyFeatureDescriptionId(countryId, index), localizeMessage: true);
    }
}

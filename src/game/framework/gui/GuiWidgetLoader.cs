namespace MapRoom.Framework;

/// <summary>Loads windows by their address and releases their templates with them.</summary>
public sealed class GuiWidgetLoader(IGuiEngine guiEngine, IAssetsContainer assetsContainer) : BaseObject, IGuiWidgetLoader
{
    private readonly Dictionary<IGuiWidget, IAssetEntity<Template>> _widgetAssetsToUnload = [];

    public void LoadWidget<T>(
        string assetKey, bool lockUserInput, GuiWidgetLoadedDelegate<T>? loadedCallback, Action? failedCallback = null)
        where T : class
    {
        if (lockUserInput)
            guiEngine.ShowWaitDialog("", localizeMessage: false);
        var asset = assetsContainer.LoadAssetAsync<Template>(assetKey);
        asset.OnLoaded += _ => Build(asset, widget =>
        {
            if (lockUserInput)
                guiEngine.HideWaitDialog();
            if (widget == null)
                failedCallback?.Invoke();
            else
                loadedCallback?.Invoke(widget as T ?? throw new InvalidDataException($"{widget.GetType().Name} is no {typeof(T).Name}"));
        });
    }

    /// <summary>Calls back with null when there is no window: the wait for it has to end either way.</summary>
    private void Build(IAssetEntity<Template> asset, Action<GuiWidget?> completed)
    {
        GuiWidget? widget = null;
        try
        {
            widget = asset.obj == null ? null : guiEngine.RegisterWidget<GuiWidget>(asset.obj);
        }
        finally
        {
            if (widget == null)
            {
                asset.Release();
                completed(null);
            }
        }
        if (widget != null)
            Initialize(widget, asset, completed);
    }

    private void Initialize(GuiWidget widget, IAssetEntity<Template> asset, Action<GuiWidget?> completed)
    {
        _widgetAssetsToUnload[widget] = asset;
        ((IGuiWidget)widget).OnDestroyed += Unload;
        var isHandedOver = false;
        try
        {
            widget.DoAsyncInitialization(assetsContainer, () =>
            {
                isHandedOver = true;
                completed(widget);
            });
        }
        catch when (!isHandedOver)
        {
            widget.Dispose();
            completed(null);
            throw;
        }
    }

    private void Unload(IGuiWidget widget)
    {
        widget.OnDestroyed -= Unload;
        if (_widgetAssetsToUnload.Remove(widget, out var asset))
            asset.Release();
    }
}

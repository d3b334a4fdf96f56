namespace MapRoom.Framework;

/// <summary>Loads windows by their address and releases their templates with them.</summary>
public sealed class GuiWidgetLoader(IGuiEngine guiEngine, IAssetsContainer assetsContainer) : BaseObject, IGuiWidgetLoader
{
    private readonly Dictionary<IGuiWidget, IAssetEntity<Template>> _widgetAssetsToUnload = [];

    public void LoadWidget<T>(string assetKey, bool lockUserInput, GuiWidgetLoadedDelegate<T>? loadedCallback) where T : class
    {
        if (lockUserInput)
            guiEngine.ShowWaitDialog("", false);
        var asset = assetsContainer.LoadAssetAsync<Template>(assetKey);
        asset.OnLoaded += template =>
        {
            if (template != null)
                Register(asset, template, widget => Complete(widget, lockUserInput, loadedCallback));
            else if (lockUserInput)
                guiEngine.HideWaitDialog();
        };
    }

    private void Register(IAssetEntity<Template> asset, Template template, Action<GuiWidget> completed)
    {
        var widget = guiEngine.RegisterWidget<GuiWidget>(template);
        _widgetAssetsToUnload[widget] = asset;
        ((IGuiWidget)widget).OnDestroyed += Unload;
        widget.DoAsyncInitialization(assetsContainer, () => completed(widget));
    }

    private void Complete<T>(GuiWidget widget, bool lockUserInput, GuiWidgetLoadedDelegate<T>? loadedCallback) where T : class
    {
        if (lockUserInput)
            guiEngine.HideWaitDialog();
        loadedCallback?.Invoke(widget as T ?? throw new InvalidDataException($"{widget.GetType().Name} is no {typeof(T).Name}"));
    }

    private void Unload(IGuiWidget widget)
    {
        widget.OnDestroyed -= Unload;
        if (_widgetAssetsToUnload.Remove(widget, out var asset))
            asset.Release();
    }
}

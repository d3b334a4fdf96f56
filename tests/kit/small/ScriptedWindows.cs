namespace MapRoom.Tests.Kit;

/// <summary>Returns the test's fake windows by their view interface; any other window never finishes loading.</summary>
public sealed class ScriptedWindows : IGuiWidgetLoader
{
    private readonly Dictionary<Type, object> _windows = [];

    public void Add<T>(T window) where T : class => _windows.Add(typeof(T), window);

    public void LoadWidget<T>(
        string assetKey, bool lockUserInput, GuiWidgetLoadedDelegate<T>? loadedCallback, Action? failedCallback = null) where T : class
    {
        if (_windows.TryGetValue(typeof(T), out var window))
            loadedCallback?.Invoke((T)window);
    }
}

namespace MapRoom.Tests.Kit;

/// <summary>Hands out the windows that a test has made, by the interface that the rules know; others never finish loading.</summary>
public sealed class ScriptedWindows : IGuiWidgetLoader
{
    private readonly Dictionary<Type, object> _windows = [];

    public void Add<T>(T window) where T : class => _windows.Add(typeof(T), window);

    public void LoadWidget<T>(string assetKey, bool lockUserInput, GuiWidgetLoadedDelegate<T>? loadedCallback, Action? failedCallback = null) where T : class
    {
        if (_windows.TryGetValue(typeof(T), out var window))
            loadedCallback?.Invoke((T)window);
    }
}

namespace MapRoom.Framework;

public delegate void GuiWidgetLoadedDelegate<in T>(T widget);

public interface IGuiWidgetLoader
{
    /// <summary>T is the window's view interface. The window comes back hidden; its own show operation opens it.</summary>
    void LoadWidget<T>(string assetKey, bool lockUserInput, GuiWidgetLoadedDelegate<T>? loadedCallback, Action? failedCallback = null)
        where T : class;
}

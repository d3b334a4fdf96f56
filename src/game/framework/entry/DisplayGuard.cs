using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

/// <summary>Tells the player at the start when the window does not fit on his display.</summary>
public sealed class DisplayGuard(IHost host, IGuiEngine guiEngine, LoadingController loading) : IUpdatable
{
    private bool _isDone;

    public void Update(float seconds)
    {
        if (_isDone || loading.isLoading)
            return;
        _isDone = true;
        if (host.SmallDisplay is var (width, height))
            guiEngine.ShowMessageDialog("common/ID_SMALL_DISPLAY", localizeMessage: true, closedCallback: null, $"{width}x{height}");
    }
}

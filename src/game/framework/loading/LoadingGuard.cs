using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

/// <summary>
/// An exception behind the loading screen would leave it up forever, so the player is told and the program exits with an error. Later
/// in play, errors are only logged.
/// </summary>
public sealed class LoadingGuard : IUpdatable
{
    public const int ExitCode = 1;
    private readonly LoadingController _loading;
    private readonly IGuiEngine _guiEngine;
    private readonly IHost _host;
    private readonly GameRegimeActivator _activator;
    private bool _hasFailed;

    public LoadingGuard(
        LoadingController loading, IGuiEngine guiEngine, IHost host, GameRegimeActivator activator, AssetLibrary assets, Stage stage)
    {
        (_loading, _guiEngine, _host, _activator) = (loading, guiEngine, host, activator);
        assets.Failed += Fail;
        stage.Guard.Failed += error => Fail(error.Message);
    }

    /// <summary>A loader that is first created in play would run with the next regime, if ever: it has to be bound eagerly.</summary>
    public void Update(float seconds)
    {
        if (!_loading.isLoading && _activator.waitingData is { } late)
            Log.Error($"{late} was created after its regime had loaded, so it has no data; bind it as eager");
    }

    private void Fail(string reason)
    {
        if (_hasFailed || !_loading.isLoading)
            return;
        _hasFailed = true;
        try
        {
            _guiEngine.ShowMessageDialog("common/ID_LOADING_FAILED", localizeMessage: true, () => _host.Quit(ExitCode), reason);
        }
        catch (Exception error)
        {
            Log.Error("the message about a failed start", error);
            _host.Quit(ExitCode);
        }
    }
}

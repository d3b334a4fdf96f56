using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

/// <summary>
/// Whatever goes wrong behind the loading screen would leave it up for ever. So the player is told, and the program ends
/// with an error. Later in play, errors are only logged.
/// </summary>
public sealed class LoadingGuard
{
    public const int ExitCode = 1;
    private readonly LoadingController _loading;
    private readonly IGuiEngine _guiEngine;
    private readonly IHost _host;
    private bool _hasFailed;

    public LoadingGuard(LoadingController loading, IGuiEngine guiEngine, IHost host, AssetLibrary assets, Stage stage)
    {
        (_loading, _guiEngine, _host) = (loading, guiEngine, host);
        assets.Failed += Fail;
        stage.Failed += error => Fail(error.Message);
    }

    private void Fail(string reason)
    {
        if (_hasFailed || !_loading.isLoading)
            return;
        _hasFailed = true;
        try
        {
            _guiEngine.ShowMessageDialog("common/ID_LOADING_FAILED", true, () => _host.Quit(ExitCode), reason);
        }
        catch (Exception error)
        {
            Log.Error("the message about a failed start", error);
            _host.Quit(ExitCode);
        }
    }
}

using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

public sealed class GameRegimesProvider(
    IReadOnlyList<IGameRegime> regimes, IDefaultGameRegimeSelector defaultRegimeSelector, IAsyncProcessor asyncProcessor,
    AssetLibrary assets, IGuiEngine guiEngine)
    : BaseObject, IGameRegimesProvider
{
    private IGameRegime? _activeRegime;

    public void LoadDefaultRegime(
        ILoadingController loadingController, float loadingProgressFactor, GameRegimeChangedDelegate? loadedCallback) =>
        LoadRegime(defaultRegimeSelector.SelectRegime(), loadingController, loadingProgressFactor, loadedCallback);

    public void LoadRegime(
        string regimeId, ILoadingController loadingController, float loadingProgressFactor, GameRegimeChangedDelegate? loadedCallback)
    {
        void Start() => StartRegime(regimeId, loadingController, loadingProgressFactor, loadedCallback);
        if (_activeRegime == null)
            Start();
        else
            _activeRegime.End(() => asyncProcessor.StartRoutine(CleanUp(Start)));
    }

    /// <summary>Drops what the ended regime has left and frees its memory before the next one loads, one step per frame.</summary>
    private IEnumerator CleanUp(Action completed)
    {
        guiEngine.DropDialogs();
        yield return EndOfFrame.Instance;
        assets.ReleaseUnused();
        yield return EndOfFrame.Instance;
        Memory.ReturnToSystem();
        yield return EndOfFrame.Instance;
        assets.ReleaseUnused();
        yield return EndOfFrame.Instance;
        completed();
    }

    private void StartRegime(string regimeId, IProgressable progressable, float progressFactor, GameRegimeChangedDelegate? loadedCallback)
    {
        var regime = _activeRegime = regimes.FirstOrDefault(regime => regime.id == regimeId);
        regime?.Start(progressable, progressFactor, success =>
        {
            ForgetWhatLoadingNeeded();
            loadedCallback?.Invoke(success ? regime : null);
        });
    }

    /// <summary>After the upload to the GPU, the files and decoded pixels would still take more memory than the game itself.</summary>
    private void ForgetWhatLoadingNeeded()
    {
        assets.ReleaseUnused();
        Memory.ReturnToSystem();
    }
}

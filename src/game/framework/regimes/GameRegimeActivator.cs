namespace MapRoom.Framework;

public sealed class GameRegimeActivator(IAsyncProcessor asyncProcessor) : BaseObject, IGameRegimeActivator
{
    private readonly Queue<IAsyncLoadedData> _asyncLoadedData = new();
    private readonly Queue<IGameRegimeActivationAction> _actions = new();

    /// <summary>A loader that still waits for the next activation.</summary>
    public IAsyncLoadedData? waitingData => _asyncLoadedData.TryPeek(out var data) ? data : null;

    public void AddActivationAction(IGameRegimeActivationAction action) => _actions.Enqueue(action);

    public void AddAsyncLoadedData(IAsyncLoadedData data) => _asyncLoadedData.Enqueue(data);

    public void ActivateRegime(IProgressable progressable, float progressFactor, GameRegimeActivatedDelegate? activatedCallback) =>
        asyncProcessor.StartRoutine(Activate(progressable, progressFactor, activatedCallback));

    public void Abandon()
    {
        _asyncLoadedData.Clear();
        _actions.Clear();
    }

    private IEnumerator Activate(IProgressable progressable, float progressFactor, GameRegimeActivatedDelegate? activatedCallback)
    {
        var step = progressFactor / Math.Max(1, _asyncLoadedData.Count);
        if (_asyncLoadedData.Count == 0)
            progressable.IncreaseProgress(progressFactor);
        while (_asyncLoadedData.TryDequeue(out var data))
        {
            yield return data.DoLoad();
            progressable.IncreaseProgress(step);
        }
        RunActions(activatedCallback);
    }

    private void RunActions(GameRegimeActivatedDelegate? activatedCallback)
    {
        if (_actions.TryDequeue(out var action))
            action.DoActivation(() => RunActions(activatedCallback));
        else
            activatedCallback?.Invoke();
    }
}

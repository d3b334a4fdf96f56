namespace MapRoom.Framework;

public abstract class GameRegimeStartAction<T> : BaseObject, IGameRegimeStartAction, IDisposable where T : GameRegimeStartActionsChain
{
    public event GameRegimeStartActionDisposedDelegate? OnDisposed;

    public abstract int priority { get; }

    public abstract bool asynchronous { get; }

    [Inject]
    public void RegisterAction(T chain) => chain.AddAction(this);

    public abstract void Perform(GameRegimeStartActionCompletedDelegate? completedCallback);

    public virtual void Dispose() => OnDisposed?.Invoke(this);
}

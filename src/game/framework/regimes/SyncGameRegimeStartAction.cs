namespace MapRoom.Framework;

public abstract class SyncGameRegimeStartAction<T> : GameRegimeStartAction<T> where T : GameRegimeStartActionsChain
{
    public sealed override bool asynchronous => false;

    public sealed override void Perform(GameRegimeStartActionCompletedDelegate? completedCallback)
    {
        DoSynchronousPerform();
        completedCallback?.Invoke();
    }

    protected abstract void DoSynchronousPerform();
}

namespace MapRoom.Framework;

public abstract class GameRegimeSyncActivationAction : BaseObject, IGameRegimeActivationAction
{
    [Inject]
    public void RegisterActivationAction(IGameRegimeActivator activator) => activator.AddActivationAction(this);

    public void DoActivation(GameRegimeActivationActionCompleted? completedCallback)
    {
        DoSyncActivation();
        completedCallback?.Invoke();
    }

    protected abstract void DoSyncActivation();
}

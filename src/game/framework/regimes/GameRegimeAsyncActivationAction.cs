namespace MapRoom.Framework;

public abstract class GameRegimeAsyncActivationAction : BaseObject, IGameRegimeActivationAction
{
    [Inject]
    public void RegisterActivationAction(IGameRegimeActivator activator) => activator.AddActivationAction(this);

    /// <summary>Calls back when it is done, or the loading screen stays.</summary>
    public abstract void DoActivation(GameRegimeActivationActionCompleted? completedCallback);
}

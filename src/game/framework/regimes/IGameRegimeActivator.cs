namespace MapRoom.Framework;

public delegate void GameRegimeActivatedDelegate();

/// <summary>Runs what the services of a new scene have queued: first the loaders, then the activation actions.</summary>
public interface IGameRegimeActivator
{
    void AddActivationAction(IGameRegimeActivationAction action);

    void AddAsyncLoadedData(IAsyncLoadedData data);

    void ActivateRegime(IProgressable progressable, float progressFactor, GameRegimeActivatedDelegate? activatedCallback);

    /// <summary>Drops the loaders and actions that still wait: the scene will not be played.</summary>
    void Abandon();
}

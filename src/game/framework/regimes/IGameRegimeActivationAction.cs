namespace MapRoom.Framework;

public delegate void GameRegimeActivationActionCompleted();

/// <summary>One step between the loaders and the end of the loading screen.</summary>
public interface IGameRegimeActivationAction
{
    void DoActivation(GameRegimeActivationActionCompleted? completedCallback);
}

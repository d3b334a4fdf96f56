namespace MapRoom.Framework;

public delegate void GameRegimeStartActionCompletedDelegate();
public delegate void GameRegimeStartActionDisposedDelegate(IGameRegimeStartAction startAction);

/// <summary>One step after the loading screen has gone.</summary>
public interface IGameRegimeStartAction
{
    event GameRegimeStartActionDisposedDelegate OnDisposed;

    /// <summary>Lower runs first.</summary>
    int priority { get; }

    /// <summary>Asked at the moment the action is about to run.</summary>
    bool asynchronous { get; }

    void Perform(GameRegimeStartActionCompletedDelegate? completedCallback);
}

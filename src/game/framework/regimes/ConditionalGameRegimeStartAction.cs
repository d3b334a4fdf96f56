namespace MapRoom.Framework;

/// <summary>A start action that only has work, and only holds up the chain, while <c>asynchronous</c> is true.</summary>
public abstract class ConditionalGameRegimeStartAction<T> : GameRegimeStartAction<T> where T : GameRegimeStartActionsChain
{
    public sealed override void Perform(GameRegimeStartActionCompletedDelegate? completedCallback)
    {
        if (asynchronous)
            DoPerform(() => completedCallback?.Invoke());
        else
            completedCallback?.Invoke();
    }

    protected abstract void DoPerform(Action completed);
}

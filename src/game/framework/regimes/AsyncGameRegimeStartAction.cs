namespace MapRoom.Framework;

/// <summary>Calls back when it is done; until then no later action runs.</summary>
public abstract class AsyncGameRegimeStartAction<T> : GameRegimeStartAction<T> where T : GameRegimeStartActionsChain
{
    public sealed override bool asynchronous => true;
}

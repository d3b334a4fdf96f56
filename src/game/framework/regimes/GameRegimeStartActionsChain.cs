namespace MapRoom.Framework;

/// <summary>The start actions of one regime; a type of its own for each regime ties the actions to it.</summary>
public abstract class GameRegimeStartActionsChain : BaseObject, IGameRegimeStartActionsChain
{
    private readonly List<IGameRegimeStartAction> _actions = [];

    public void AddAction(IGameRegimeStartAction action)
    {
        action.OnDisposed += Remove;
        _actions.Add(action);
    }

    public void RunActions()
    {
        _actions.Sort(static (one, other) => one.priority.CompareTo(other.priority));
        RunFrom(0);
    }

    private void RunFrom(int index)
    {
        for (; index < _actions.Count; index++)
        {
            var (action, next) = (_actions[index], index + 1);
            if (action.asynchronous)
            {
                Failsafe.Run(action.GetType().Name, completed => action.Perform(completed.Invoke), () => RunFrom(next));
                return;
            }
            Failsafe.Run(action.GetType().Name, () => action.Perform(null));
        }
    }

    private void Remove(IGameRegimeStartAction action)
    {
        action.OnDisposed -= Remove;
        _actions.Remove(action);
    }
}

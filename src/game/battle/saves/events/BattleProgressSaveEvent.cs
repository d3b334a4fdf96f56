namespace MapRoom.Saves;

/// <summary>Base of the save events that listen from the start. Each says what it listens to.</summary>
public abstract class BattleProgressSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    protected BattleProgressSaveEvent(Action<Action> listen) => listen(() => OnRaised?.Invoke());

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}

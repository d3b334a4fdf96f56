namespace MapRoom.Saves;

public sealed class UserPlayerResourcesChangedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public UserPlayerResourcesChangedSaveEvent(IPlayer userPlayer) => userPlayer.OnResourcesAmountChanged += () => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}

using MapRoom.Hud;

namespace MapRoom.Saves;

public sealed class UserPlayerCommandsAmountChangedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public UserPlayerCommandsAmountChangedSaveEvent(IUserMovesEventsProvider userMovesEventsProvider) =>
        userMovesEventsProvider.OnPendingMovesAmountChanged += _ => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}

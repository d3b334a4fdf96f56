using MapRoom.Playback;

namespace MapRoom.Saves;

/// <summary>News of a computer player's turn are saved with the next turn: a battle is never stored in the middle of theirs.</summary>
public sealed class NotificationsAmountChangedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public NotificationsAmountChangedSaveEvent(IBattleNotificationsQueue notificationsQueue, IBattle battle) =>
        notificationsQueue.OnNotificationAmountUpdated += () =>
        {
            if (battle.currentPlayer.controllerType == PlayerControllerType.Manual)
                OnRaised?.Invoke();
        };

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}

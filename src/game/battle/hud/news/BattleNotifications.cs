/*
 * Links the queue of battle news to a HUD button with the unread count and to the window that
 * lists the news. Connect receives the button and a click on it opens the window; news read there
 * is reported back to the queue, whose updates refresh the count.
 */
using MapRoom.Playback;

namespace MapRoom.Hud;

public sealed class BattleNotifications : BattleHudItemOwner<BattleNotificationsButton>, IBattleNotifications
{
    private readonly IBattleNotificationsQueue _notificationsQueue;
    private readonly LazyWindow<IBattleNotificationsView> _window;
    private IBattleNotificationsButton? _button;

    public BattleNotifications(IGuiWidgetLoader guiWidgetLoader, IBattleNotificationsQueue notificationsQueue)
        : base("prefab/ui/battle_hud_notifications_button")
    {
        _notificationsQueue = notificationsQueue;
        _window = new LazyWindow<IBattleNotificationsView>(guiWidgetLoader, "prefab/ui/widget/notifications",
            view => view.OnTurnNotificationRead += notificationsQueue.SetNotificationRead);
        notificationsQueue.OnNotificationAmountUpdated += UpdateMarker;
    }

    public event HudButtonClickedDelegate? OnHudNotificationButtonClicked;

    /// <summary>
    /// Does nothing until Connect has supplied the button.
    /// </summary>
    public void UpdateMarker() => _button?.SetAmount(_notificationsQueue.notReadNotificationsCount);

    public override void Dispose()
    {
        base.Dispose();
        _window.Dispose();
    }

    protected override void Connect(BattleNotificationsButton item)
    {
        _button = item;
        item.OnClicked += Show;
        // Catches up with changes of the amount that came before there was a button to show them.
        UpdateMarker();
    }

    private void Show()
    {
        OnHudNotificationButtonClicked?.Invoke();
        // The queue is read inside the callback, so the view gets the news as it stands when it is
        // used.
        _window.Use(view => view.Show(
            _notificationsQueue.GetPendingNotifications(),
            _notificationsQueue.notificationsMinTurn,
            _notificationsQueue.notificationsMaxTurn));
    }
}

using Myra.Graphics2D.UI;

namespace MapRoom.Playback;

/// <summary>The news of one turn under a header that folds them away and counts the unread ones.</summary>
public sealed class BattleTurnNumberNotificationItem : View
{
    private Template notificationItemTemplate = null!;
    private Plate toggle = null!;
    private TextLabel header = null!;
    private Picture expandArrow = null!;
    private PlainView fullNotificationListParent = null!;
    private UnreadCounter unreadNotificationsAmountLabel = null!;
    private ViewList<BattleNotificationItem> _items = null!;
    private ISoundsPlayer _soundsPlayer = null!;
    private int _unreadNotificationsTotal;

    public event TurnNotificationReadDelegate? OnTurnNotificationRead;

    public int turnNumber { get; private set; }

    [Inject]
    public void Construct(ISoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    public void SetTurnNumber(int number)
    {
        turnNumber = number;
        header.SetParameter("TURN", number.ToText());
    }

    public void FillWith(IReadOnlyList<INotificationInfo> notifications)
    {
        _items.Fill(notifications, static (item, notification) => item.SetInfo(notification));
        expandArrow.Visible = toggle.Enabled = notifications.Count > 0;
        ShowUnread(notifications.Count(static notification => !notification.isRead));
    }

    public void SetExpanded(bool expanded)
    {
        fullNotificationListParent.SetActive(expanded && _items.Count > 0);
        expandArrow.Name = expanded ? "ui_chevron_down" : "ui_chevron";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _items = new ViewList<BattleNotificationItem>(
            fullNotificationListParent, notificationItemTemplate, (Container)fullNotificationListParent.Root,
            item => item.OnShown += CountRead);
        toggle.Click += (_, _) => Click();
    }

    private void Click()
    {
        SetExpanded(!fullNotificationListParent.Root.Visible);
        _soundsPlayer.PlaySound("notification_expand_click");
    }

    private void CountRead(int notificationId)
    {
        ShowUnread(_unreadNotificationsTotal - 1);
        OnTurnNotificationRead?.Invoke(turnNumber, notificationId);
    }

    private void ShowUnread(int total)
    {
        _unreadNotificationsTotal = total;
        unreadNotificationsAmountLabel.SetAmount(total);
        expandArrow.Tone = total > 0 ? Tone.Gold : Tone.Second;
    }
}

/*
 * Lists battle news by turn, with one expandable item for each turn. OnCreated builds the item
 * list and the scroll buttons, so it must run before Show fills them and before Update. What the
 * user reads in an item is passed on through OnTurnNotificationRead.
 */
using MapRoom.Playback;
using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

public sealed class BattleNotificationsWidget : GuiWidget, IBattleNotificationsView, IUpdatable
{
    private Template turnItemTemplate = null!;
    private PlainView notificationsParent = null!;
    private ScrollArea scroll = null!;
    private Plate scrollTopButton = null!, scrollBottomButton = null!;
    private ViewList<BattleTurnNumberNotificationItem> _turnsItems = null!;
    private ScrollButtons _scrollButtons = null!;

    public event TurnNotificationReadDelegate? OnTurnNotificationRead;

    public void Show(IReadOnlyList<INotificationInfo> notifications, int minTurn, int maxTurn)
    {
        // A lookup gives an empty sequence for a turn without news, where a dictionary would
        // throw.
        var newsByTurn = notifications.ToLookup(static notification => notification.notificationTurnNumber);
        // Both ends are included: turns 3 to 5 give a count of 5 - 3 + 1 = 3. A maximum more than
        // one below the minimum makes the count negative, and Range throws.
        _turnsItems.Fill([.. Enumerable.Range(minTurn, maxTurn - minTurn + 1)], (BattleTurnNumberNotificationItem item, int turn) =>
        {
            item.SetTurnNumber(turn);
            item.FillWith([.. newsByTurn[turn]]);
            item.SetExpanded(turn == maxTurn);
        });
        _scrollButtons.ScrollToTop();
        Open();
    }

    public void Update(float seconds) => _scrollButtons.Update();

    protected override void OnCreated()
    {
        base.OnCreated();
        // The read event is attached here and not in Show, where an item filled again would get a
        // second handler.
        _turnsItems = new ViewList<BattleTurnNumberNotificationItem>(
            notificationsParent, turnItemTemplate, (Container)notificationsParent.Root,
            item => item.OnTurnNotificationRead += (turnNumber, id) => OnTurnNotificationRead?.Invoke(turnNumber, id));
        _scrollButtons = new ScrollButtons(scroll, scrollTopButton, scrollBottomButton, StartTween);
    }

    /// <summary>News count as read only while the window shows them.</summary>
    protected override void BecameVisible() => notificationsParent.Node.SetActive(true);

    protected override void BecameInvisible() => notificationsParent.Node.SetActive(false);
}

using MapRoom.Playback;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

public sealed class BattleNotificationsWidget : GuiWidget, IBattleNotificationsView, IUpdatable
{
    /// <summary>How far a scroll button moves the list, in pixels at 100 %.</summary>
    private const int ScrollStep = 250;
    private const float ScrollSeconds = 0.25f;

    private Template turnItemTemplate = null!;
    private PlainView notificationsParent = null!;
    private ScrollArea scroll = null!;
    private Plate scrollTopButton = null!, scrollBottomButton = null!;
    private ViewList<BattleTurnNumberNotificationItem> _turnsItems = null!;
    private Tween? _scrolling;

    public event TurnNotificationReadDelegate? OnTurnNotificationRead;

    public void Show(IReadOnlyList<INotificationInfo> notifications, int minTurn, int maxTurn)
    {
        var newsByTurn = notifications.ToLookup(static notification => notification.notificationTurnNumber);
        _turnsItems.Fill([.. Enumerable.Range(minTurn, maxTurn - minTurn + 1)], (BattleTurnNumberNotificationItem item, int turn) =>
        {
            item.SetTurnNumber(turn);
            item.FillWith([.. newsByTurn[turn]]);
            item.SetExpanded(turn == maxTurn);
        });
        _scrolling?.Kill();
        scroll.ScrollToTop();
        Open();
    }

    /// <summary>Polled, because the scroll area reports neither the wheel nor a list that has grown.</summary>
    public void Update(float seconds)
    {
        scrollTopButton.Visible = scroll.ScrollPosition.Y > 0;
        scrollBottomButton.Visible = scroll.ScrollPosition.Y < scroll.ScrollMaximum.Y;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _turnsItems = new ViewList<BattleTurnNumberNotificationItem>(
            notificationsParent, turnItemTemplate, (Container)notificationsParent.Root,
            item => item.OnTurnNotificationRead += (turnNumber, id) => OnTurnNotificationRead?.Invoke(turnNumber, id));
        scrollTopButton.Click += (_, _) => ScrollButtonClicked(direction: -1);
        scrollBottomButton.Click += (_, _) => ScrollButtonClicked(direction: 1);
    }

    /// <summary>News count as read only while the window shows them.</summary>
    protected override void BecameVisible() => notificationsParent.Node.SetActive(true);

    protected override void BecameInvisible() => notificationsParent.Node.SetActive(false);

    private void ScrollButtonClicked(int direction)
    {
        var target = Math.Clamp(scroll.ScrollPosition.Y + direction * Skin.Current.Lengths.Of(ScrollStep), 0, scroll.ScrollMaximum.Y);
        _scrolling?.Kill();
        _scrolling = StartTween(ValueTween.Of(() => scroll.ScrollPosition.Y, ScrollTo, (float)target, ScrollSeconds));
    }

    private void ScrollTo(float position) => scroll.ScrollPosition = new Point(0, (int)MathF.Round(position));
}

using Myra.Graphics2D.UI;

namespace MapRoom.Playback;

public delegate void NotificationItemShownDelegate(int notificationId);

/// <summary>One piece of news in the list. A short one is read by being seen for a while, a long one by being expanded.</summary>
public sealed class BattleNotificationItem : View
{
    private const float SECONDS_TO_READ_SHORT_NOTIFICATION = 3;
    private const float MarkerFadeSeconds = 1;

    private TextLabel header = null!, fullDescription = null!;
    private ShortNotificationDesc shortDescription = null!;
    private Picture expandArrow = null!;
    private Widget alreadyReadImage = null!;
    private ISoundsPlayer _soundsPlayer = null!;
    private Routine? _readRoutine;
    private Tween? _markerFade;
    private int _notificationId;
    private bool _isRead;

    /// <summary>Null until the text has been laid out.</summary>
    private bool? _canBeExpanded;

    /// <summary>Raised once, when an unread piece of news has been read.</summary>
    public event NotificationItemShownDelegate? OnShown;

    [Inject]
    public void Construct(ISoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    public void SetInfo(INotificationInfo notificationInfo)
    {
        _notificationId = notificationInfo.id;
        _isRead = notificationInfo.isRead;
        header.Term = notificationInfo.headerId;
        fullDescription.Text = notificationInfo.description.Replace("<br><br>", "<br>", StringComparison.Ordinal);
        shortDescription.SetDescription(fullDescription.Text);
        _markerFade?.Kill();
        alreadyReadImage.Opacity = _isRead ? 0 : 1;
        SetExpandable(null);
        SetExpanded(false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => Click();
        shortDescription.OnLayoutChanged += canBeExpanded => SetExpandable(canBeExpanded);
    }

    protected override void OnEnabled() => RestartReading();

    private void SetExpandable(bool? canBeExpanded)
    {
        _canBeExpanded = canBeExpanded;
        expandArrow.Visible = canBeExpanded == true;
        RestartReading();
    }

    private void SetExpanded(bool expanded)
    {
        shortDescription.SetActive(!expanded);
        fullDescription.Visible = expanded;
        expandArrow.Name = expanded ? "ui_chevron_up" : "ui_chevron_down";
        expandArrow.Tone = _isRead ? Tone.Second : Tone.Gold;
    }

    private void Click()
    {
        if (_canBeExpanded != true)
            return;
        _soundsPlayer.PlaySound("notification_expand_click");
        SetReadState(animationTime: 0);
        SetExpanded(!fullDescription.Visible);
    }

    /// <summary>The routine ends by itself when the item is hidden.</summary>
    private void RestartReading()
    {
        _readRoutine?.Stop();
        _readRoutine = IsEnabled && !_isRead && _canBeExpanded == false ? StartRoutine(Read()) : null;
    }

    private IEnumerator Read()
    {
        yield return new Seconds(SECONDS_TO_READ_SHORT_NOTIFICATION);
        SetReadState(MarkerFadeSeconds);
    }

    private void SetReadState(float animationTime)
    {
        if (_isRead)
            return;
        _isRead = true;
        _markerFade = StartTween(
            ValueTween.Of(() => alreadyReadImage.Opacity, value => alreadyReadImage.Opacity = value, 0f, animationTime));
        OnShown?.Invoke(_notificationId);
    }
}

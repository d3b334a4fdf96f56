namespace MapRoom.Hud;

public delegate void BattleHudInfoPanelItemElementDelegate(BattleHudInfoPanelItemElement element);

/// <summary>An element of the info panel that shows a hint on hover or on a long press.</summary>
public abstract class BattleHudInfoPanelItemElement : View, IUpdatable
{
    private const float LONG_TAP_DURATION = 1;

    private float _timeSincePressed;

    public event BattleHudInfoPanelItemElementDelegate? OnClick;
    public event BattleHudInfoPanelItemElementDelegate? OnHold;

    /// <summary>The localization term of the hint.</summary>
    public abstract string? hintId { get; }

    private Plate plate => (Plate)Root;

    public void Update(float seconds)
    {
        var wasShort = _timeSincePressed < LONG_TAP_DURATION;
        _timeSincePressed = plate.IsPressed ? _timeSincePressed + seconds : 0;
        if (wasShort && _timeSincePressed >= LONG_TAP_DURATION)
            OnHold?.Invoke(this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        plate.Click += (_, _) => OnClick?.Invoke(this);
        ExplainToPointer();
    }

    protected void ExplainToPointer() => plate.Tooltip = hintId == null ? null : "@" + hintId;
}

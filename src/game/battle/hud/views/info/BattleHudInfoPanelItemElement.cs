namespace MapRoom.Hud;

public delegate void BattleHudInfoPanelItemElementDelegate(BattleHudInfoPanelItemElement element);

/// <summary>An element of the info panel that shows a hint on hover or on a long press.</summary>
public abstract class BattleHudInfoPanelItemElement : View, IUpdatable
{
    private const float LONG_TAP_DURATION = 1;

    private float _timeSincePressed;

    public event BattleHudInfoPanelItemElementDelegate? OnHold;

    /// <summary>The press that was held has ended, here or elsewhere.</summary>
    public event BattleHudInfoPanelItemElementDelegate? OnRelease;

    /// <summary>The localization term of the hint.</summary>
    public abstract string? hintId { get; }

    private Plate plate => (Plate)Root;

    private bool isHeld => _timeSincePressed >= LONG_TAP_DURATION;

    public void Update(float seconds)
    {
        var wasHeld = isHeld;
        _timeSincePressed = plate.IsPressed ? _timeSincePressed + seconds : 0;
        if (isHeld == wasHeld)
            return;
        ExplainToPointer();
        (isHeld ? OnHold : OnRelease)?.Invoke(this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ExplainToPointer();
    }

    /// <summary>The hint of a long press says the same as the tooltip and takes its place.</summary>
    protected void ExplainToPointer() => plate.Tooltip = isHeld || hintId == null ? null : "@" + hintId;
}

namespace MapRoom.Diplomacy;

/// <summary>A button that also ticks while it is held down.</summary>
public sealed class DiplomacyAmountButton : PlateView<DiplomacyAmountButton>, IUpdatable
{
    private const float FIRST_HOLD_TICK_THERSHOLD = 0.3f;
    private const float HOLD_TICK_TIME = 0.1f;

    private float _secondsToNextTick;
    private int _holdTicksCount;

    public event AmountChangeButtonHold? OnHold;

    /// <summary>A disabled plate hears no release, so its press is ended here.</summary>
    public void SetEnabled(bool enabled)
    {
        plate.Enabled = enabled;
        if (!enabled)
            plate.IsPressed = false;
    }

    public void Update(float seconds)
    {
        if (!plate.IsPressed)
            return;
        _secondsToNextTick -= seconds;
        if (_secondsToNextTick > 0)
            return;
        _secondsToNextTick = HOLD_TICK_TIME;
        OnHold?.Invoke(++_holdTicksCount);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        plate.PressedChanged += (_, _) => (_secondsToNextTick, _holdTicksCount) = (FIRST_HOLD_TICK_THERSHOLD, 0);
    }
}

using MapRoom.Playback;

namespace MapRoom.BattleView;

/// <summary>
/// Plays a figure's own motions and turns their markers into callbacks. It goes on while nobody sees the figure, and a
/// motion that is cut off still reports its end.
/// </summary>
public sealed class ProvinceTroopsUnit3DAnimator(TroopsUnitTemplate template) : BaseBehaviour, IUpdatable
{
    private IUnitsSoundsPlayer _soundsPlayer = null!;
    private TroopsAnimationEventDelegate? _attackFinishedCallback, _shootPerformedCallback, _deathFinishedCallback;
    private TroopsUnitType _unitType;
    private int _unitLevel;
    private TroopsSetType _setType;
    private bool _isMoving, _isDefending, _isDead;
    private int _shootsTotal;

    /// <summary>The clip's time at which the round of a volley's last shot ends; null before that shot.</summary>
    private float? _volleyEndTime;

    public bool hasAttackStateAnimation => template.settings.hasAttackAnimation;

    /// <summary>The motion shown now, and how long it has been running.</summary>
    public SolidClip clip { get; private set; } = template.GetClip("idle");
    public float time { get; private set; }

    /// <summary>Whether the figure stands still and need not be posed again.</summary>
    public bool isAtRest => !_isMoving && !_isDefending && !_isDead && _shootsTotal == 0;

    public bool particlesEnabled { get; private set; } = true;
    public bool showsDust => _isMoving && particlesEnabled;

    /// <summary>Game time of the last shot that was to be seen.</summary>
    public float lastShootTime { get; private set; } = float.NegativeInfinity;

    [Inject]
    public void InjectSounds(IUnitsSoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    public void SetParameters(TroopsUnitType unitType, int unitLevel, TroopsSetType setType)
    {
        _unitType = unitType;
        _unitLevel = unitLevel;
        _setType = setType;
    }

    public void ShowAnimationFor(TroopsUnitState state)
    {
        _isMoving = state == TroopsUnitState.WaitingForMove;
        if (!_isMoving)
            StopMovingSound();
        else if (template.settings.playMovingSoundManually)
            _soundsPlayer.StartMovingSound(_unitType, Node);
        DropVolley();
        _isDead = false;
        ChooseClip();
        FinishDeath();
    }

    /// <summary>Without a sound: the flight's own animators start and stop that.</summary>
    public void ShowFlight()
    {
        _isMoving = true;
        ChooseClip();
    }

    /// <summary>Calls back at every shot that can be seen, and when the recoil of the last one is over.</summary>
    public void ShowAttackAnimation(
        int loopsTotal, TroopsAnimationEventDelegate? shootCallback, TroopsAnimationEventDelegate? finishedCallback)
    {
        StopMovingSound();
        _isMoving = false;
        if (!hasAttackStateAnimation)
        {
            finishedCallback?.Invoke();
            return;
        }
        _shootsTotal = loopsTotal;
        _volleyEndTime = null;
        _shootPerformedCallback = shootCallback;
        _attackFinishedCallback = finishedCallback;
        ChooseClip();
    }

    public void ShowAttackIdleAnimation(bool show)
    {
        _isDefending = show;
        ChooseClip();
    }

    public void ShowDeathAnimation(TroopsAnimationEventDelegate? finishedCallback)
    {
        StopMovingSound();
        DropVolley();
        _isMoving = false;
        if (!template.settings.hasDeathAnimation || !IsEnabled)
        {
            finishedCallback?.Invoke();
            return;
        }
        FinishDeath();
        _isDead = true;
        _deathFinishedCallback = finishedCallback;
        time = 0;
        ChooseClip();
    }

    public void DisableParticles() => particlesEnabled = false;

    public void EnableParticles() => particlesEnabled = true;

    public void Update(float seconds)
    {
        if (isAtRest)
            return;
        var shown = clip;
        var before = time;
        time += seconds;
        if (time >= _volleyEndTime)
        {
            FinishVolley();
            return;
        }
        foreach (var marker in shown.markers)
            if (Passes(marker.time, before, time, shown) && clip == shown)
                HandleMarker(marker.@event);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _soundsPlayer.StopMovingSound(_unitType, Node);
        FinishDeath();
    }

    /// <summary>A frame is never so long that a clip runs through twice.</summary>
    private static bool Passes(float marker, float from, float to, SolidClip clip)
    {
        if (!clip.loop)
            return from < marker && marker <= to;
        var round = MathF.Floor(from / clip.seconds) * clip.seconds;
        return (from < marker + round && marker + round <= to) || marker + round + clip.seconds <= to;
    }

    private void HandleMarker(string marker)
    {
        switch (marker)
        {
            case "AttackAnimationShootMarkerEvent":
                HandleShot();
                break;
            case "DeathAnimationFinishedMarkerEvent":
                FinishDeath();
                break;
            case "StepAnimationMarkerEvent" when particlesEnabled:
                _soundsPlayer.PlayStepSound(_unitType, Node);
                break;
        }
    }

    private void HandleShot()
    {
        if (_attackFinishedCallback == null)
            return;
        if (particlesEnabled)
        {
            lastShootTime = Node.Stage.Time;
            _shootPerformedCallback?.Invoke();
        }
        _soundsPlayer.PlayAttackSound(_unitType, _unitLevel, _setType, Node);
        if (_shootsTotal > 1)
            _shootsTotal--;
        else
            _volleyEndTime = MathF.Ceiling(time / clip.seconds) * clip.seconds;
    }

    private void FinishVolley()
    {
        var finished = _attackFinishedCallback;
        DropVolley();
        ChooseClip();
        finished?.Invoke();
    }

    private void DropVolley()
    {
        _attackFinishedCallback = _shootPerformedCallback = null;
        _shootsTotal = 0;
        _volleyEndTime = null;
    }

    private void FinishDeath()
    {
        var finished = _deathFinishedCallback;
        _deathFinishedCallback = null;
        finished?.Invoke();
    }

    private void ChooseClip()
    {
        var wanted =
            template.GetClip(_isDead ? "death" : _shootsTotal > 0 ? "shoot" : _isMoving ? "move" : _isDefending ? "defend" : "idle");
        if (wanted != clip)
        {
            clip = wanted;
            time = 0;
        }
    }

    private void StopMovingSound()
    {
        if (template.settings.playMovingSoundManually)
            _soundsPlayer.StopMovingSound(_unitType, Node);
    }
}

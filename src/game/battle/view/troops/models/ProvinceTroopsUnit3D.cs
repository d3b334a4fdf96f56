using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>
/// One figure on the map: it turns, moves, fights and falls. What its kind cannot do ends at once, so that nobody waits for
/// it.
/// </summary>
public sealed class ProvinceTroopsUnit3D(TroopsUnitTemplate template) : BaseBehaviour
{
    private TroopsRelocationAnimator? _relocationAnimator;
    private TroopsAttackAnimator? _attackAnimator;
    private AirTroopsFlyAnimator? _flyAnimator;
    private ReturnToAirPortAnimator? _returnToAirPortAnimator;
    private AirTroopsCrashAnimator? _crashAnimator;
    private PlaneAttitude? _attitude;

    public ProvinceTroopsUnit3DAnimator troopsAnimator { get; private set; } = null!;
    public TroopsUnitTemplate template { get; } = template;

    /// <summary>Whether the level of zoom shows figures at all.</summary>
    public bool isVisible { get; private set; } = true;

    /// <summary>Its planes are out on a strike, and its base stands empty.</summary>
    public bool isAway { get; set; }

    public bool isPlane => template.troopsBranch == TroopsBranch.Air;
    public bool isFlying => _attitude is { isFlying: true };
    public bool isFalling => _crashAnimator is { pitch: > 0 };
    public SolidModel solid => isFlying ? template.flyingSolid : template.solid;

    /// <summary>Degrees from south towards east.</summary>
    public float lookAtAngle { get; private set; }

    public Vector3 infoPanelRelativeShift => template.infoPanelRelativeToModelPosition;

    /// <summary>The angle under which a target lies, from south towards east.</summary>
    public static float GetAngle(Vector3 from, Vector3 to)
    {
        var way = from - to;
        if (way.Length() < 1e-15f)
            return 0;
        var angle = MathF.Acos(Math.Clamp(way.Z / way.Length(), -1, 1)) * 180 / MathF.PI;
        return way.X <= 0 ? angle : -angle;
    }

    public void SetParameters(TroopsUnitType unitType, int unitLevel, TroopsSetType setType) =>
        troopsAnimator.SetParameters(unitType, unitLevel, setType);

    public void LookAt(float angle) => lookAtAngle = angle;

    /// <summary>A place turned as the figure is to be drawn.</summary>
    public SolidPlace Turn(in SolidPlace place) => _attitude is { isFlying: true }
        ? place with { Degrees = _attitude.heading, Bank = _attitude.bank, Pitch = _crashAnimator?.pitch ?? 0 }
        : place with { Degrees = lookAtAngle };

    public void ResetRotation(float angle)
    {
        StopAttack();
        LookAt(angle);
        ShowAnimationFor(TroopsUnitState.Idle);
    }

    public void Enter2DMode()
    {
        troopsAnimator.DisableParticles();
        isVisible = false;
        _attackAnimator?.Pause();
    }

    public void Enter3DMode()
    {
        troopsAnimator.EnableParticles();
        isVisible = true;
        _attackAnimator?.Resume();
    }

    public void ShowAnimationFor(TroopsUnitState state) => troopsAnimator.ShowAnimationFor(state);

    public void ShowDeathAnimation(TroopsAnimationEventDelegate? finishedCallback)
    {
        StopAttack();
        troopsAnimator.ShowDeathAnimation(finishedCallback);
    }

    /// <summary>Calls back on arrival.</summary>
    public void ShowRelocateAnimation(Vector3 from, Vector3 to, TroopsAnimationEventDelegate? finishedCallback)
    {
        if (_relocationAnimator == null)
        {
            finishedCallback?.Invoke();
            return;
        }
        troopsAnimator.ShowAnimationFor(TroopsUnitState.WaitingForMove);
        LookAt(GetAngle(from, to));
        _attitude?.TakeOff(this);
        _relocationAnimator.ShowAnimation(from, to, finishedCallback);
    }

    /// <summary>Puts a moving figure at its destination, which calls back.</summary>
    public void CancelRelocationAnimation() => _relocationAnimator?.StopAnimation();

    public void ShowAttackAnimation(Vector3 from, Vector3 to, bool moveWhenIdle)
    {
        LookAt(GetAngle(from, to) + (_attackAnimator?.attackRotationAngle ?? 0));
        _attackAnimator?.ShowAnimation(to, moveWhenIdle, troopsAnimator);
    }

    public void StartFly(Vector3 fromWorldPosition, Vector3 targetWorldPosition, float desiredHeight, bool showExplosion)
    {
        LookAt(GetAngle(fromWorldPosition, targetWorldPosition with { Y = fromWorldPosition.Y }));
        troopsAnimator.ShowFlight();
        _attitude?.TakeOff(this);
        _flyAnimator?.ShowAnimation(fromWorldPosition, targetWorldPosition, desiredHeight, showExplosion);
    }

    public void FlyToAirPort(Vector3 airPortPosition, Action airPortReachedCallback)
    {
        if (_flyAnimator == null)
            StartReturnToAirPortAnimation(airPortPosition, airPortReachedCallback);
        else
            _flyAnimator.StopAnimation(() => StartReturnToAirPortAnimation(airPortPosition, airPortReachedCallback));
    }

    public void ShowCrashAnimation(Action finishedCallback)
    {
        _flyAnimator?.InterruptAnimation();
        _returnToAirPortAnimator?.InterruptAnimation();
        if (_crashAnimator == null)
            finishedCallback();
        else
            _crashAnimator.ShowAnimation(lookAtAngle, finishedCallback);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        troopsAnimator = Node.Get<ProvinceTroopsUnit3DAnimator>() ?? throw new InvalidOperationException($"{Node.Name} has no animator");
        _relocationAnimator = Node.Get<TroopsRelocationAnimator>();
        _attackAnimator = Node.Get<TroopsAttackAnimator>();
        _flyAnimator = Node.Get<AirTroopsFlyAnimator>();
        _returnToAirPortAnimator = Node.Get<ReturnToAirPortAnimator>();
        _crashAnimator = Node.Get<AirTroopsCrashAnimator>();
        _attitude = Node.Get<PlaneAttitude>();
    }

    private void StartReturnToAirPortAnimation(Vector3 airPortPosition, Action airPortReachedCallback)
    {
        if (_returnToAirPortAnimator == null)
            airPortReachedCallback();
        else
            _returnToAirPortAnimator.ShowAnimation(airPortPosition, airPortReachedCallback);
    }

    private void StopAttack()
    {
        if (_attackAnimator is { animationActive: true })
            _attackAnimator.StopAnimation(troopsAnimator);
    }
}

using System.Numerics;
using MapRoom.Playback;

namespace MapRoom.BattleView;

/// <summary>Flies a plane to its target and keeps up its pattern of attack there until it is called back or shot down.</summary>
public abstract class AirTroopsFlyAnimator(FlightSettings settings) : PlaneAnimator(settings)
{
    private IProvinceExplosionEffect _explosionEffect = null!;
    private Action? _interruptAnimationCallback;
    private bool _isApproaching;
    private Vector3 _target;

    protected bool showsExplosions { get; private set; }

    [Inject]
    public void Construct(IProvinceExplosionEffect explosion) => _explosionEffect = explosion;

    public void ShowAnimation(Vector3 fromWorldPosition, Vector3 targetWorldPosition, float desiredHeight, bool showExplosion)
    {
        InterruptAnimation();
        _isApproaching = true;
        _target = targetWorldPosition;
        showsExplosions = showExplosion;
        Node.Position = fromWorldPosition;
        FlyStraight(targetWorldPosition with { Y = desiredHeight }, FinishApproach);
        PlayMovingSound();
    }

    /// <summary>A plane on its way out first reaches the target; any other stops at once.</summary>
    public void StopAnimation(Action finishedCallback)
    {
        if (_isApproaching)
        {
            _interruptAnimationCallback = finishedCallback;
            return;
        }
        InterruptAnimation();
        finishedCallback();
    }

    public override void InterruptAnimation()
    {
        base.InterruptAnimation();
        _isApproaching = false;
        _interruptAnimationCallback = null;
    }

    /// <summary>The plane is over the target.</summary>
    protected abstract void StartAttack();

    protected void Strike()
    {
        var target = _target;
        soundsPlayer.PlayAirAttackSound(target, () =>
        {
            _explosionEffect.ShowAt(target);
            soundsPlayer.PlayAirExplosionSound(target);
        });
    }

    private void FinishApproach()
    {
        _isApproaching = false;
        if (_interruptAnimationCallback is { } callback)
            StopAnimation(callback);
        else
            StartAttack();
    }
}

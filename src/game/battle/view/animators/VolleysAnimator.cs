using System.Numerics;
using MapRoom.Playback;

namespace MapRoom.BattleView;

/// <summary>What land troops and ships have in common: pauses, volleys and explosions at the target.</summary>
public abstract class VolleysAnimator : TroopsAttackAnimator
{
    private const float MinPauseBeforeFirstShoot = 0.2f, MaxPauseBeforeFirstShoot = 1;
    private const float MinIdleDuration = 1, MaxIdleDuration = 2;
    private const float PauseBetweenShootAndExplosion = 0.1f;

    private ILookRandom _random = null!;
    private IProvinceExplosionEffect _explosionEffect = null!;
    private Routine? _attackRoutine;
    private bool _paused;

    public override bool animationActive => _attackRoutine is { IsDone: false };

    [Inject]
    public void Construct(ILookRandom random, IProvinceExplosionEffect explosionEffect)
    {
        _random = random;
        _explosionEffect = explosionEffect;
    }

    public override void Pause() => _paused = true;

    public override void Resume() => _paused = false;

    public override void StopAnimation(ProvinceTroopsUnit3DAnimator troopsStatesAnimator)
    {
        _attackRoutine?.Stop();
        _attackRoutine = null;
    }

    /// <summary>The number of shots of the next volley.</summary>
    protected abstract int ChooseShoots(ILookRandom random);

    protected void StartAttack(ProvinceTroopsUnit3DAnimator states, Vector3 victimPosition, bool moveWhenIdle, bool showExplosions)
    {
        StopAnimation(states);
        _attackRoutine = StartRoutine(Attack(states, victimPosition, moveWhenIdle, showExplosions));
    }

    private IEnumerator Attack(ProvinceTroopsUnit3DAnimator states, Vector3 victimPosition, bool moveWhenIdle, bool showExplosions)
    {
        var isNotPaused = new Until(() => !_paused);
        yield return isNotPaused;
        if (moveWhenIdle)
        {
            states.ShowAnimationFor(TroopsUnitState.WaitingForMove);
            yield return new Seconds(_random.Between(MinPauseBeforeFirstShoot, MaxPauseBeforeFirstShoot));
        }
        while (true)
        {
            yield return isNotPaused;
            yield return Shoot(states, victimPosition, showExplosions);
            yield return isNotPaused;
            ShowPause(states, moveWhenIdle, begins: true);
            yield return new Seconds(_random.Between(MinIdleDuration, MaxIdleDuration));
            ShowPause(states, moveWhenIdle, begins: false);
        }
    }

    private IEnumerator Shoot(ProvinceTroopsUnit3DAnimator states, Vector3 victimPosition, bool showExplosions)
    {
        var isShooting = true;
        TroopsAnimationEventDelegate? shot = showExplosions ? () => StartRoutine(Explode(victimPosition)) : null;
        states.ShowAttackAnimation(ChooseShoots(_random), shot, () => isShooting = false);
        yield return new Until(() => !isShooting);
    }

    /// <summary>Between volleys the figure moves about or holds its weapon ready.</summary>
    private static void ShowPause(ProvinceTroopsUnit3DAnimator states, bool moveWhenIdle, bool begins)
    {
        if (!moveWhenIdle)
            states.ShowAttackIdleAnimation(begins);
        else if (begins)
            states.ShowAnimationFor(TroopsUnitState.WaitingForMove);
    }

    private IEnumerator Explode(Vector3 victimPosition)
    {
        yield return new Seconds(PauseBetweenShootAndExplosion);
        _explosionEffect.ShowAt(victimPosition);
    }
}

using System.Numerics;

namespace MapRoom.BattleView;

public sealed class LandTroopsAttackAnimator(TroopsUnitViewSettings settings) : VolleysAnimator
{
    private const int MinShootsAtOnce = 1, MaxShootsAtOnce = 3;

    public override void ShowAnimation(Vector3 toWorldPosition, bool moveWhenIdle, ProvinceTroopsUnit3DAnimator troopsStatesAnimator)
    {
        if (troopsStatesAnimator.hasAttackStateAnimation)
            StartAttack(troopsStatesAnimator, toWorldPosition, moveWhenIdle || !settings.hasIdleAttackAnimation,
                settings.showExplosionEffect);
        else
            troopsStatesAnimator.ShowAnimationFor(TroopsUnitState.WaitingForMove);
    }

    public override void StopAnimation(ProvinceTroopsUnit3DAnimator troopsStatesAnimator)
    {
        if (settings.hasIdleAttackAnimation)
            troopsStatesAnimator.ShowAttackIdleAnimation(false);
        base.StopAnimation(troopsStatesAnimator);
    }

    protected override int ChooseShoots(ILookRandom random) => random.Between(MinShootsAtOnce, MaxShootsAtOnce + 1);
}

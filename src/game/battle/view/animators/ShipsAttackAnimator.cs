using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Ships turn their broadside to the target and fire single shots.</summary>
public sealed class ShipsAttackAnimator : VolleysAnimator
{
    public override float attackRotationAngle => 90;

    public override void ShowAnimation(Vector3 toWorldPosition, bool moveWhenIdle, ProvinceTroopsUnit3DAnimator troopsStatesAnimator) =>
        StartAttack(troopsStatesAnimator, toWorldPosition, moveWhenIdle: true, showExplosions: true);

    protected override int ChooseShoots(ILookRandom random) => 1;
}

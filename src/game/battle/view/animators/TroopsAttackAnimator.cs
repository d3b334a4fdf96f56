using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Lets a figure fire at a target, volley after volley, until it is told to stop.</summary>
public abstract class TroopsAttackAnimator : BaseBehaviour
{
    public abstract bool animationActive { get; }

    /// <summary>Degrees by which the figure turns further when it faces its target.</summary>
    public virtual float attackRotationAngle => 0;

    public abstract void ShowAnimation(Vector3 toWorldPosition, bool moveWhenIdle, ProvinceTroopsUnit3DAnimator troopsStatesAnimator);

    /// <summary>The volley that is being fired still runs to its end.</summary>
    public abstract void Pause();

    public abstract void Resume();

    public abstract void StopAnimation(ProvinceTroopsUnit3DAnimator troopsStatesAnimator);
}

using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Moves a figure from one province to another.</summary>
public abstract class TroopsRelocationAnimator : BaseBehaviour
{
    public abstract void ShowAnimation(Vector3 fromWorldPosition, Vector3 toWorldPosition, TroopsAnimationEventDelegate? finishedCallback);

    /// <summary>Puts the figure at its destination, which calls back.</summary>
    public abstract void StopAnimation();
}

using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Moves a figure from one province to another.</summary>
public abstract class TroopsRelocationAnimator : BaseBehaviour
{
    private Tween? _relocationTween;

    /// <summary>A new order first ends the running one.</summary>
    public void ShowAnimation(Vector3 fromWorldPosition, Vector3 toWorldPosition, TroopsAnimationEventDelegate? finishedCallback)
    {
        StopAnimation();
        Node.Position = fromWorldPosition;
        _relocationTween = StartTween(CreateMove(fromWorldPosition, toWorldPosition).Then(() => finishedCallback?.Invoke()));
    }

    /// <summary>Puts the figure at its destination, which calls back.</summary>
    public void StopAnimation() => _relocationTween?.Kill(complete: true);

    protected abstract Tween CreateMove(Vector3 from, Vector3 to);

    protected Tween CreateLeg(Vector3 to, float seconds) =>
        ValueTween.Of(() => Node.Position, place => Node.Position = place, to, seconds, Ease.Linear);

    /// <summary>Whoever waits for the arrival must not wait for ever.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopAnimation();
    }
}

using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Troops and ships move over the ground at a steady speed.</summary>
public sealed class LandTroopsRelocationAnimator : TroopsRelocationAnimator
{
    /// <summary>World units a second.</summary>
    private const float Speed = 1;

    private Tween? _relocationTween;
    private TroopsAnimationEventDelegate? _animationFinishedCallback;

    /// <summary>A new order first ends the running one.</summary>
    public override void ShowAnimation(Vector3 fromWorldPosition, Vector3 toWorldPosition, TroopsAnimationEventDelegate? finishedCallback)
    {
        StopAnimation();
        _animationFinishedCallback = finishedCallback;
        Node.Position = fromWorldPosition;
        var seconds = Vector3.Distance(fromWorldPosition, toWorldPosition) / Speed;
        _relocationTween = ValueTween.Of(() => Node.Position, place => Node.Position = place, toWorldPosition, seconds, Ease.Linear).Then(FinishAnimation);
        StartTween(_relocationTween);
    }

    public override void StopAnimation() => _relocationTween?.Kill(complete: true);

    /// <summary>Whoever waits for the arrival must not wait for ever.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopAnimation();
    }

    private void FinishAnimation()
    {
        _relocationTween = null;
        var callback = _animationFinishedCallback;
        _animationFinishedCallback = null;
        callback?.Invoke();
    }
}

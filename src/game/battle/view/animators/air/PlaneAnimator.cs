using System.Numerics;
using MapRoom.Playback;

namespace MapRoom.BattleView;

/// <summary>What all flights of a plane have in common: one leg at a time, at a steady speed, and the noise of its engine.</summary>
public abstract class PlaneAnimator(FlightSettings settings) : BaseBehaviour
{
    private ProvinceTroopsUnit3D? _unitModel;
    private Tween? _activeTween;

    public TroopsUnitType airplanesType => unitModel.template.unitType;

    protected FlightSettings settings { get; } = settings;
    protected ILookRandom random { get; private set; } = null!;
    protected IUnitsSoundsPlayer soundsPlayer { get; private set; } = null!;
    protected ProvinceTroopsUnit3D unitModel => _unitModel ??= Node.Get<ProvinceTroopsUnit3D>()!;

    [Inject]
    public void InjectServices(ILookRandom lookRandom, IUnitsSoundsPlayer sounds)
    {
        random = lookRandom;
        soundsPlayer = sounds;
    }

    /// <summary>The plane stops where it is, and nobody is called back.</summary>
    public virtual void InterruptAnimation()
    {
        if (_activeTween == null)
            return;
        _activeTween.Kill();
        _activeTween = null;
        StopMovingSound();
    }

    /// <summary>Tweens outlast the deactivation of their node, and a pooled plane must lie still.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        InterruptAnimation();
    }

    protected void FlyStraight(Vector3 destination, Action arrived)
    {
        var seconds = Vector3.Distance(Node.Position, destination) / settings.speed;
        _activeTween = StartTween(ValueTween.Of(() => Node.Position, place => Node.Position = place, destination, seconds, Ease.Linear));
        _activeTween.Then(arrived);
    }

    /// <summary>The nose follows the curve.</summary>
    protected void FollowPath(Vector3[] waypoints, float length, Action arrived) =>
        _activeTween = StartTween(new PathTween(waypoints, length / settings.speed, Place).Then(arrived));

    protected void PlayMovingSound() => soundsPlayer.StartMovingSound(airplanesType, Node);

    protected void StopMovingSound() => soundsPlayer.StopMovingSound(airplanesType, Node);

    private void Place(Vector3 position, Vector3 direction)
    {
        Node.Position = position;
        unitModel.LookAt(Heading.Of(direction));
    }
}

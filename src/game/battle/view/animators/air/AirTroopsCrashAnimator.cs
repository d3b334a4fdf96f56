using System.Numerics;
using MapRoom.Playback;

namespace MapRoom.BattleView;

/// <summary>Lets a plane dive into the ground and explode there.</summary>
public sealed class AirTroopsCrashAnimator(FlightSettings settings) : BaseBehaviour
{
    private IProvinceExplosionEffect _explosionEffect = null!;
    private TerrainHeights _terrain = null!;
    private Routine? _fallRoutine;

    /// <summary>Degrees by which the nose points down; 0 unless the plane is falling.</summary>
    public float pitch => _fallRoutine is { IsDone: false } ? settings.fallAngle : 0;

    [Inject]
    public void Construct(IProvinceExplosionEffect explosion, WorldMap map)
    {
        _explosionEffect = explosion;
        _terrain = map.data.terrain;
    }

    public void ShowAnimation(float lookAtAngle, Action? finishedCallback) =>
        _fallRoutine = StartRoutine(Fall(lookAtAngle, finishedCallback));

    private IEnumerator Fall(float lookAtAngle, Action? finishedCallback)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(settings.fallAngle));
        var velocity = settings.fallSpeed * (cos * Heading.ToDirection(lookAtAngle) - sin * Vector3.UnitY);
        while (Node.Position.Y > GetGround())
        {
            yield return null;
            Node.Position += velocity * Node.Stage.FrameTime;
        }
        _explosionEffect.ShowAt(Node.Position with { Y = GetGround() });
        finishedCallback?.Invoke();
    }

    private float GetGround() => _terrain.HeightAt(new Vector2(Node.Position.X, Node.Position.Z));
}

using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Flies the landing pattern: out to the side, north past the airfield, a half circle, and in from the north.</summary>
public sealed class ReturnToAirPortAnimator(FlightSettings settings) : PlaneAnimator(settings)
{
    private const int HalfCirclePoints = 19;

    private Routine? _approachRoutine;

    /// <summary>An earlier return ends without its callback.</summary>
    public void ShowAnimation(Vector3 airPortPosition, Action? airportReachedCallback)
    {
        InterruptAnimation();
        PlayMovingSound();
        _approachRoutine = StartRoutine(Return(airPortPosition, airportReachedCallback));
    }

    public override void InterruptAnimation()
    {
        if (_approachRoutine is { IsDone: false })
        {
            _approachRoutine.Stop();
            StopMovingSound();
        }
        base.InterruptAnimation();
    }

    /// <summary>Each leg ends at or beyond its mark: a long frame could step over a mark that had to be hit.</summary>
    private IEnumerator Return(Vector3 airport, Action? reached)
    {
        var sideways = ChooseDistance();
        yield return Move(airport.X > Node.Position.X ? Heading.West : Heading.East,
            () => MathF.Abs(airport.X - Node.Position.X) < sideways);
        var beyond = ChooseDistance();
        yield return Move(Heading.North, () => Node.Position.Z - airport.Z < beyond);
        yield return Move(Heading.North, () => MathF.Abs(Heading.GetTurn(unitModel.lookAtAngle, Heading.North)) > 1);
        DoLanding(airport, reached);
    }

    private float ChooseDistance() => random.Between(settings.minLandingDistance, settings.maxLandingDistance);

    private IEnumerator Move(float desiredRotationAngle, Func<bool> moveCondition)
    {
        while (moveCondition())
        {
            var seconds = Node.Stage.FrameTime;
            var angle = unitModel.lookAtAngle;
            var step = settings.angularSpeed * seconds;
            unitModel.LookAt(angle + Math.Clamp(Heading.GetTurn(angle, desiredRotationAngle), -step, step));
            Node.Position += settings.speed * seconds * Heading.ToDirection(unitModel.lookAtAngle);
            yield return null;
        }
    }

    private void DoLanding(Vector3 airport, Action? reached)
    {
        var start = Node.Position;
        var toCentre = (airport.X - start.X) / 2;
        var waypoints = new Vector3[HalfCirclePoints];
        for (var i = 0; i < HalfCirclePoints; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / (HalfCirclePoints - 1));
            waypoints[i] = start + new Vector3(toCentre * (1 - cos), 0, MathF.Abs(toCentre) * sin);
        }
        FollowPath(waypoints, MathF.PI * MathF.Abs(toCentre), () => TouchDown(airport, reached));
    }

    private void TouchDown(Vector3 airport, Action? reached)
    {
        unitModel.LookAt(Heading.Of(airport - Node.Position));
        FlyStraight(airport, () =>
        {
            InterruptAnimation();
            reached?.Invoke();
        });
    }
}

using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Planes climb, cruise and descend between two airfields; on a short way they never reach the cruise height.</summary>
public sealed class AirTroopsRelocationAnimator(FlightSettings settings) : TroopsRelocationAnimator
{
    protected override Tween CreateMove(Vector3 from, Vector3 to)
    {
        var distance = Vector3.Distance(from, to);
        var seconds = distance / settings.speed;
        return distance / 2 > settings.maxHeightDistance
            ? CreateLongFlight(from, to, climbPart: settings.maxHeightDistance / distance, seconds)
            : CreateHop(from, to, peak: from.Y + distance / 2 / settings.maxHeightDistance * settings.maxHeight, seconds);
    }

    private Sequence CreateLongFlight(Vector3 from, Vector3 to, float climbPart, float seconds)
    {
        var height = MathF.Max(from.Y, to.Y) + settings.maxHeight;
        return new Sequence(
            CreateLeg(Vector3.Lerp(from, to, climbPart) with { Y = height }, seconds * climbPart),
            CreateLeg(Vector3.Lerp(to, from, climbPart) with { Y = height }, seconds * (1 - 2 * climbPart)),
            CreateLeg(to, seconds * climbPart));
    }

    private Tween CreateHop(Vector3 from, Vector3 to, float peak, float seconds) => peak < to.Y
        ? CreateLeg(to, seconds)
        : new Sequence(CreateLeg(((from + to) / 2) with { Y = peak }, seconds / 2), CreateLeg(to, seconds / 2));
}

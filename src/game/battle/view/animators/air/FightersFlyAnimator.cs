using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Fighters run straight past the target and come back to it in a loop.</summary>
public sealed class FightersFlyAnimator(FlightSettings settings) : AirTroopsFlyAnimator(settings)
{
    private const int LoopPoints = 19;

    protected override void StartAttack() => MoveForward();

    private void MoveForward()
    {
        var distance = random.Between(settings.minAttackDistance, settings.maxAttackDistance);
        FlyStraight(Node.Position + distance * Heading.ToDirection(unitModel.lookAtAngle),
            () => FollowPath(GetWaypoints(useLeftRotation: random.boolean, distance), 2 * distance, FinishLoop));
    }

    /// <summary>Half a cardioid: it leaves along the nose and ends where the run began, so the plane never drifts off.</summary>
    private Vector3[] GetWaypoints(bool useLeftRotation, float distanceToTarget)
    {
        var waypoints = new Vector3[LoopPoints];
        for (var i = 0; i < LoopPoints; i++)
        {
            var turn = 180f * i / (LoopPoints - 1);
            var direction = Heading.ToDirection(unitModel.lookAtAngle + (useLeftRotation ? turn : -turn));
            waypoints[i] = Node.Position + MathF.Sin(float.DegreesToRadians(turn / 2)) * distanceToTarget * direction;
        }
        return waypoints;
    }

    private void FinishLoop()
    {
        if (showsExplosions)
            Strike();
        MoveForward();
    }
}

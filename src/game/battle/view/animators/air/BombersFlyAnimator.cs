using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Bombers fly circles that all lead over the target.</summary>
public sealed class BombersFlyAnimator(FlightSettings settings) : AirTroopsFlyAnimator(settings)
{
    /// <summary>Degrees by which a circle's centre may lie before or behind the wing.</summary>
    private const float CentreSpread = 45;

    protected override void StartAttack()
    {
        Strike();
        StartNewAttack();
    }

    private void StartNewAttack()
    {
        var side = random.boolean ? 1 : -1;
        var radius = random.Between(settings.minRotationRadius, settings.maxRotationRadius);
        var toCentre = unitModel.lookAtAngle + side * random.Between(90 - CentreSpread, 90 + CentreSpread);
        var centre = Node.Position + radius * Heading.ToDirection(toCentre);
        var waypoints = new Vector3[settings.attackPathPointsAmount + 1];
        for (var i = 0; i < waypoints.Length; i++)
            waypoints[i] = centre - radius * Heading.ToDirection(toCentre + side * 360f * i / settings.attackPathPointsAmount);
        FollowPath(waypoints, 2 * MathF.PI * radius, FinishCircle);
    }

    private void FinishCircle()
    {
        if (showsExplosions)
            Strike();
        StartNewAttack();
    }
}

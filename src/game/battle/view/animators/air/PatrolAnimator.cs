using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The fighters of one airfield that circle over a province under attack.</summary>
public sealed class PatrolAnimator(FlightSettings settings) : FormationAnimator(settings)
{
    protected override bool showsExplosions => false;

    public void ShowAnimation(Vector3 fromWorldPosition, Vector3 toWorldPosition, TroopsSetType troopsSet, int unitsTotal, int unitsLevel)
    {
        if (!Node.IsActive)
            Log.Line("Wrong animator state");
        Prepare(fromWorldPosition, toWorldPosition, troopsSet, unitsTotal);
        currentState.fightersLevel = unitsLevel;
        StartTakeOffs();
    }

    public void UpdateAnimationTarget(Vector3 targetWorldPosition)
    {
        currentState.targetPosition = targetWorldPosition;
        for (var i = 0; i < currentState.activeModels.Count; i++)
            Redirect(currentState.activeModels[i].model, targetWorldPosition with { Y = GetHeight(i) });
    }

    /// <summary>Two planes fall for a patrol that was wiped out, one for lesser losses; the others fly home.</summary>
    public void StopAnimation(int patrolUnitsTotal, int killedPatrolUnitsTotal)
    {
        if (patrolUnitsTotal > 0 && killedPatrolUnitsTotal > 0)
            ShowDeathOf(killedPatrolUnitsTotal == patrolUnitsTotal
                ? [TroopsUnitType.Fighter, TroopsUnitType.Fighter] : [TroopsUnitType.Fighter]);
        StopAnimation();
    }

    private static void Redirect(ProvinceTroopsUnit3D plane, Vector3 place) =>
        plane.FlyToAirPort(place, () => plane.StartFly(place, place, place.Y, showExplosion: false));
}

using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The formation of an air strike: bombers and fighters in the proportion of the units that take part.</summary>
public sealed class AirTroopsAttackAnimator(FlightSettings settings) : FormationAnimator(settings)
{
    protected override bool showsExplosions => true;

    public void ShowAnimation(Vector3 fromWorldPosition, Vector3 toWorldPosition, TroopsSetType troopsSet,
        IReadOnlyList<(TroopsUnitType type, int level)> helperTroops)
    {
        Prepare(fromWorldPosition, toWorldPosition, troopsSet, helperTroops.Count);
        var bombers = helperTroops.Count(unit => unit.type == TroopsUnitType.Bomber);
        currentState.bombersInAnimation = bombers == 0
            ? 0
            : Math.Max(1, (int)((float)bombers / helperTroops.Count * currentState.planesInAnimation + 0.5f));
        currentState.fightersLevel = GetLevel(helperTroops, TroopsUnitType.Fighter);
        currentState.bombersLevel = GetLevel(helperTroops, TroopsUnitType.Bomber);
        StartTakeOffs();
    }

    protected override void SyncActiveModels()
    {
        RemoveExcessPlanes(TroopsUnitType.Bomber, currentState.bombersInAnimation);
        RemoveExcessPlanes(TroopsUnitType.Fighter, currentState.fightersInAnimation);
    }

    private static int GetLevel(IReadOnlyList<(TroopsUnitType type, int level)> units, TroopsUnitType planeType) =>
        units.Where(unit => unit.type == planeType).Select(unit => unit.level).FirstOrDefault(1);

    /// <summary>The oldest go.</summary>
    private void RemoveExcessPlanes(TroopsUnitType planeType, int planesInAnimations)
    {
        while (CountPlanes(planeType) > planesInAnimations)
            SendHome(currentState.activeModels.FindIndex(plane => plane.unitType == planeType));
    }
}

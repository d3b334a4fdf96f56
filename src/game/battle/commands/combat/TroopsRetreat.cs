/*
 * Finds new places for beaten troops in neighbouring provinces and kills those that find none. The
 * methods share one list, retreatUnits, which belongs to the caller and shrinks as units move out.
 * Provinces of the troops' owner and foreign ones are tried by separate calls, and
 * DestroyRemainingTroops must come last, as it kills whatever the list still holds. Each
 * successful move is also kept in relocations.
 */
namespace MapRoom.Commands;

/// <summary>Beaten troops on their way out of a province, the weakest first in the list and last to find a place.</summary>
internal sealed class TroopsRetreat(
    IBattle battle,
    BattleCombatExecutionState executionState,
    int troopsProvinceId,
    IPlayer troopsOwner,
    List<IPlayerArmyTroopsUnit> retreatUnits)
{
    private readonly IReadOnlyList<IProvinceNeighbour> _neighbours = battle.GetProvinceNeighbours(troopsProvinceId);

    public List<TroopsRelocationResult> relocations { get; } = [];

    public void TryRetreatToNativeProvinces()
    {
        // Needs at least one unit, as the list is read before any check on its count. The branch
        // of the first unit stands for the whole group.
        var branch = retreatUnits[0].troopsBranch;
        foreach (var neighbour in _neighbours)
        {
            if (retreatUnits.Count == 0)
                return;
            if (!troopsOwner.IsOwnerOf(neighbour.provinceId)
                || !neighbour.CanMoveTroopsFrom(troopsProvinceId, troopsOwner.country.id, branch))
                continue;
            // Full provinces are passed over. The owner id of -1 goes with a move inside the own
            // country, where no one loses a province.
            if (troopsOwner.GetFreeSlots(neighbour.provinceId, branch) is > 0 and var freeSlots)
                RelocateTroops(neighbour.provinceId, provinceOwnerId: -1, relocateToEnemyProvince: false, freeSlots);
        }
    }

    public void TryRetreatToForeignProvince(Predicate<IProvinceNeighbour> isOpen)
    {
        foreach (var neighbour in _neighbours)
        {
            if (retreatUnits.Count == 0)
                return;
            // The first open neighbour takes all the units, so the next round finds the list empty
            // and stops. At most one foreign province is occupied in a call.
            if (isOpen(neighbour))
                MoveTroopsToEnemyProvince(neighbour.provinceId);
        }
    }

    public void DestroyRemainingTroops()
    {
        executionState.SetUnitsWhichDieAfterRetreat(retreatUnits);
        foreach (var unit in retreatUnits)
            unit.Kill();
    }

    private void MoveTroopsToEnemyProvince(int enemyProvinceId)
    {
        // The owner must be read before the occupation, which hands the province to the retreating
        // player.
        var previousOwnerId = battle.GetProvinceOwnerId(enemyProvinceId);
        battle.OccupyProvince(enemyProvinceId, troopsOwner);
        RelocateTroops(enemyProvinceId, previousOwnerId, relocateToEnemyProvince: true, retreatUnits.Count);
    }

    private void RelocateTroops(int retreatProvinceId, int provinceOwnerId, bool relocateToEnemyProvince, int retreatUnitsAmount)
    {
        // Units leave from the end of the list, where the strongest stand. With 5 units and 2 free
        // slots, 3 remain and the last two go; with 3 units and 5 slots, nothing remains and all
        // go.
        var remaining = Math.Max(0, retreatUnits.Count - retreatUnitsAmount);
        // This slice is a list of its own, so it stays whole when the same units are cut out of
        // retreatUnits below.
        var units = retreatUnits[remaining..];
        executionState.SetUnitsWhichRetreated(units, relocateToEnemyProvince, retreatProvinceId);
        relocations.Add(new TroopsRelocationResult(
            troopsProvinceId, retreatProvinceId, provinceOwnerId, relocateToEnemyProvince, units.GetTypesWithLevels()));
        troopsOwner.army.MoveUnits(troopsProvinceId, retreatProvinceId, units);
        retreatUnits.RemoveRange(remaining, units.Count);
    }
}

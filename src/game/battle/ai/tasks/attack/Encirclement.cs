namespace MapRoom.Ai;

/// <summary>Finds a unit for each way out of an enemy province, among those that the assault does not need.</summary>
internal sealed class Encirclement(
    IBattle battle, IPlayer player, IAiBattleCommandsExecutor commandsExecutor, List<RelocatedUnit> attackParticipants)
{
    private readonly List<EncircleOrder> _orders = [];

    /// <summary>Uses an adjacent unit, or a fast one that can come through an adjacent province.</summary>
    public bool TryEncircle(int provinceId)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
        {
            if (!IsOpen(neighbour, provinceId))
                continue;
            if ((GetIdleUnitFrom(neighbour.provinceId, movePoints: 1) ?? GetIdleUnitFromNeighbours(neighbour.provinceId)) is not { } guard)
                continue;
            if (guard.provinceId != neighbour.provinceId)
                _orders.Add(new EncircleOrder(neighbour.provinceId, guard));
            _orders.Add(new EncircleOrder(provinceId, guard with { provinceId = neighbour.provinceId }));
            return true;
        }
        return false;
    }

    public void EnqueueIn(IUnitsRelocationOrder relocationOrder)
    {
        foreach (var order in _orders)
            relocationOrder.EnqueueOrder(order.destinationProvinceId, [order.guard]);
    }

    private bool IsOpen(IProvinceNeighbour neighbour, int provinceId) =>
        player.IsOwnerOf(neighbour.provinceId) && neighbour.CanMoveTroopsFrom(provinceId, player.country.id, TroopsBranch.Land);

    /// <summary>Units cannot pass through a full province, and the assault would go ahead with the encirclement incomplete.</summary>
    private RelocatedUnit? GetIdleUnitFromNeighbours(int provinceId)
    {
        if (player.GetFreeSlots(provinceId, TroopsBranch.Land) <= 0)
            return null;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (IsOpen(neighbour, provinceId) && GetIdleUnitFrom(neighbour.provinceId, movePoints: 2) is { } guard)
                return guard;
        return null;
    }

    private RelocatedUnit? GetIdleUnitFrom(int provinceId, int movePoints)
    {
        foreach (var unit in player.army.GetTroopsAt(provinceId)
            .GetUnitsBeyondGuard(battle.GetGuard(provinceId, player, commandsExecutor)))
            if (unit.movePoints >= movePoints && !IsTaken(unit))
                return new RelocatedUnit(unit, provinceId);
        return null;
    }

    private bool IsTaken(IPlayerArmyTroopsUnit unit) =>
        attackParticipants.Exists(attacker => attacker.unit == unit) || _orders.Exists(order => order.guard.unit == unit);

    private readonly record struct EncircleOrder(int destinationProvinceId, RelocatedUnit guard);
}

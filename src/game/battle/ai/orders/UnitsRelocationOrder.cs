using MapRoom.Commands;

namespace MapRoom.Ai;

public sealed partial class UnitsRelocationOrder(IBattle battle, IAiBattleCommandsExecutor commandsExecutor)
    : BaseObject, IUnitsRelocationOrder
{
    private readonly Queue<Order> _orders = new();

    public bool hasPendingOrders => _orders.Count > 0;

    public void EnqueueOrder(int destinationProvinceId, List<RelocatedUnit> units) =>
        _orders.Enqueue(new Order(destinationProvinceId, units));

    public void Clear() => _orders.Clear();

    public void CancelCurrentOrder() => _orders.TryDequeue(out _);

    public void PerformPendingOrders()
    {
        var order = _orders.Peek();
        order.RemoveUnitsWhere(CannotMove);
        if (!MayEnter(order.destinationProvinceId))
            order.Clear();
        else if (!MoveUnitsTo(order.destinationProvinceId, order, order.RemoveUnitsFrom))
            MoveUnitToDestinationNeighbours(order);
        order.RemoveUnitsWhere(CannotMove);
        if (order.unitsTotal == 0)
            _orders.Dequeue();
    }

    /// <summary>An earlier order may have made the enemy surrender, passing the province to a friendly country.</summary>
    private bool MayEnter(int provinceId) =>
        battle.currentPlayer.IsOwnerOf(provinceId) || battle.IsEnemyProvince(provinceId, battle.currentPlayer.country.id);

    /// <summary>A unit that died, was moved by a task or has already acted would otherwise be duplicated or act twice.</summary>
    private bool CannotMove(RelocatedUnit record) => record.unit.state != TroopsUnitState.Idle
        || battle.currentPlayer.army.GetTroopsAt(record.provinceId)?.HasUnit(record.unit) != true;

    private bool MoveUnitsTo(int provinceId, Order order, Action<int> processMovedGroup)
    {
        var own = battle.currentPlayer.IsOwnerOf(provinceId);
        var groups = GetRelocations(provinceId, order, battle.currentPlayer.GetFreeSlots(provinceId, TroopsBranch.Land), processMovedGroup);
        if (groups.Count == 0)
            return false;
        AddCommands(own ? BattleCommandType.Relocate : BattleCommandType.Attack, provinceId, groups);
        if (!own)
            AddCommands(BattleCommandType.Support, provinceId, GetRelocations(provinceId, order, int.MaxValue, processMovedGroup));
        commandsExecutor.ApplyPendingCommands();
        return true;
    }

    private void AddCommands(BattleCommandType type, int provinceId, List<RelocatedGroup> groups)
    {
        foreach (var group in groups)
            commandsExecutor.AddCommand(type, group.provinceId, provinceId, group.units);
    }

    /// <summary>The units of one province go together or not at all.</summary>
    private List<RelocatedGroup> GetRelocations(int provinceId, Order order, int freeSlots, Action<int> processMovedGroup)
    {
        var groups = new List<RelocatedGroup>();
        foreach (var source in order.GetSourceProvinces())
        {
            var units = order.GetUnitsFrom(source);
            if (units.Count > freeSlots || !battle.CanCross(source, provinceId, TroopsBranch.Land))
                continue;
            groups.Add(new RelocatedGroup(source, units));
            freeSlots -= units.Count;
            processMovedGroup(source);
        }
        return groups;
    }

    /// <summary>Moves the units closer for a later step, or cancels the order.</summary>
    private void MoveUnitToDestinationNeighbours(Order order)
    {
        var player = battle.currentPlayer;
        foreach (var neighbour in battle.GetProvinceNeighbours(order.destinationProvinceId))
            if (player.IsOwnerOf(neighbour.provinceId)
                && neighbour.CanMoveTroopsFrom(order.destinationProvinceId, player.country.id, TroopsBranch.Land)
                && MoveUnitsTo(neighbour.provinceId, order, source => order.ReplaceProvince(source, neighbour.provinceId)))
                return;
        order.Clear();
    }
}

/*
 * Plays 60 rounds of a battle in which each country in turn orders its idle troops about, and
 * times how long the queue takes to apply those orders. Run prints a summary of what PlayRounds
 * returns. A round runs from the current player until it is the user's turn again; PlayTurnOf
 * fills the queue, applies it under the clock, and then ends the turn. Choosing the orders is not
 * part of the measured time.
 */
using System.Diagnostics;
using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Bench;

/// <summary>How long the orders of all countries take: each moves, attacks or strikes from every province that it can.</summary>
internal sealed class OrdersMeasurement
{
    private const int Turns = 60;

    /// <summary>
    /// Field initialisers run before the constructor's body, so the battle exists when its services
    /// are fetched.
    /// </summary>
    private readonly EuropeBattle _game = new(Germany, seed: 1);
    private readonly IBattle _battle;
    private readonly IBattleCommandsQueue _queue;

    public OrdersMeasurement()
    {
        _battle = _game.Battle;
        _queue = _game.Get<IBattleCommandsQueue>();
    }

    public void Run()
    {
        var rounds = PlayRounds();
        // Of 60 sorted rounds this takes index 30, the upper of the two middle ones.
        var median = rounds.OrderBy(round => round.Elapsed).ElementAt(Turns / 2);
        // The first round is printed by itself, as it also bears the cost of code that runs for
        // the first time.
        var worst = rounds.Skip(1).MaxBy(round => round.Elapsed);
        Console.WriteLine($"first round {rounds[0]}, median {median}, worst of the others {worst}; "
            + $"{rounds.Sum(round => round.Orders) / Turns} orders a round");
    }

    public OrdersRound[] PlayRounds() => [.. Enumerable.Range(0, Turns).Select(_ => PlayRound())];

    private OrdersRound PlayRound()
    {
        var round = new OrdersRound();
        // The condition is tested after a turn, since a round that begins with the user would
        // otherwise end before anybody played.
        do
            round += PlayTurnOf(_battle.currentPlayer);
        while (_battle.currentPlayer != _battle.userPlayer);
        return round;
    }

    private OrdersRound PlayTurnOf(IPlayer player)
    {
        // Copied to an array, so the loop does not depend on the army's collection staying
        // unchanged.
        foreach (var provinceId in player.army.troopsProvinces.ToArray())
        {
            foreach (var branch in TroopsBranches.All)
                GiveOrder(player, provinceId, branch);
        }
        // Orders are applied while the player still has the turn.
        var part = ApplyCommands();
        player.FinishMoves();
        return part;
    }

    private OrdersRound ApplyCommands()
    {
        // Read before the queue is applied, so it counts the orders waiting.
        var orders = _queue.commandsTotal;
        var work = ThreadClock.Now;
        var start = Stopwatch.GetTimestamp();
        _queue.ApplyCommands();
        return new OrdersRound(Stopwatch.GetElapsedTime(start).TotalMilliseconds, (ThreadClock.Now - work).TotalMilliseconds, orders);
    }

    private void GiveOrder(IPlayer player, int provinceId, TroopsBranch branch)
    {
        var units = player.army.GetTroopsAt(provinceId)!.GetIdleUnits(branch);
        if (units.Count == 0)
            return;
        if (branch == TroopsBranch.Air)
        {
            Strike(player, provinceId, units);
            return;
        }
        var neighbours = _battle.GetProvinceNeighbours(provinceId)
            .Where(link => link.CanMoveTroopsFrom(provinceId, player.country.id, branch)).Select(link => link.provinceId).ToArray();
        // -1 stands for no match, so that an id of 0 would still count as found. An enemy
        // neighbour comes before an own one; with neither, the troops stay.
        var target = neighbours.FirstOrDefault(id => _battle.AreInEnemiesRelations(player.country.id, _battle.GetProvinceOwnerId(id)), -1);
        // Artillery is left out of an attack. If nothing else is idle, the list is empty and Add
        // drops the order.
        if (target >= 0)
            Attack(provinceId, target, branch, units.FindAll(unit => !unit.IsArtillery()));
        else if (neighbours.FirstOrDefault(player.IsOwnerOf, -1) is var own and >= 0)
            Relocate(provinceId, own, branch, units);
    }

    private void Strike(IPlayer player, int provinceId, List<IPlayerArmyTroopsUnit> units)
    {
        // The first unit's range decides for the whole group.
        var target = _battle.GetProvincesWithinRange(provinceId, units[0].range)
            .FirstOrDefault(id => _battle.AreInEnemiesRelations(player.country.id, _battle.GetProvinceOwnerId(id)), -1);
        if (target >= 0)
            Add(BattleCommandType.Blow, provinceId, target, units);
    }

    private void Attack(int provinceId, int target, TroopsBranch branch, List<IPlayerArmyTroopsUnit> units)
    {
        // Units already ordered there take up room: with 3 places left, 3 units attack, but 4 only
        // support.
        var places = PlayerArmy.MAX_UNITS_IN_DIVISION - _queue.GetUnitsTotalMovingTo(target, branch);
        Add(units.Count <= places ? BattleCommandType.Attack : BattleCommandType.Support, provinceId, target, units);
    }

    private void Relocate(int provinceId, int target, TroopsBranch branch, List<IPlayerArmyTroopsUnit> units)
    {
        // A province without troops counts as 0 units there.
        var there = _battle.GetProvinceTroops(target)?.GetUnitsTotal(branch) ?? 0;
        var places = PlayerArmy.MAX_UNITS_IN_DIVISION - there - _queue.GetUnitsTotalMovingTo(target, branch);
        // With 2 places left, 2 of 5 idle units go and 3 stay; with none, the list is empty and no
        // order is given.
        Add(BattleCommandType.Relocate, provinceId, target, [.. units.Take(Math.Max(0, places))]);
    }

    private void Add(BattleCommandType type, int source, int destination, List<IPlayerArmyTroopsUnit> units)
    {
        if (units.Count > 0)
            _queue.AddCommand(new BattleCommand(type, _battle, source, destination, units));
    }
}

namespace MapRoom.Tests.Kit;

/// <summary>
/// Gives random orders in the user's place, through the same creator that asks the user. It only tries what the map would
/// offer: idle troops of a province without orders, and provinces nearby.
/// </summary>
public sealed class RandomPlayer(IBattle battle, IBattleCommandsCreator creator, IBattleCommandsQueue queue, IProvincesRepository provinces, IRandom dice)
{
    private static readonly TroopsBranch[] Branches = Enum.GetValues<TroopsBranch>();

    /// <summary>How many orders were given, by their kind.</summary>
    public Dictionary<BattleCommandType, int> Orders { get; } = Enum.GetValues<BattleCommandType>().ToDictionary(type => type, _ => 0);

    public int OrdersTotal => Orders.Values.Sum();

    /// <summary>Some orders, some of them taken back, the rest carried out.</summary>
    public void PlayPhase()
    {
        foreach (var source in battle.userPlayer.GetAllProvinces("land").Concat(OwnSeas()).ToArray())
        {
            var branch = Branches[dice.Between(0, Branches.Length)];
            if (queue.GetCommandFrom(source) == null && battle.userPlayer.army.GetTroopsAt(source)?.HasIdleUnitsIn(branch) == true)
                TryOrder(source, branch);
            if (dice.Between(0, 20) == 0)
                queue.CancelCommandsFrom(source);
        }
        queue.ApplyCommands();
    }

    private IEnumerable<int> OwnSeas() => Enumerable.Range(0, battle.userPlayer.provincesTotal)
        .Select(battle.userPlayer.GetProvinceAt).Where(battle.IsWaterProvince);

    private void TryOrder(int source, TroopsBranch branch)
    {
        var possible = creator.GetDestinationsForTroopsAt(source, branch, null);
        var reachable = possible.ranges.Count > 0 ? battle.GetProvincesWithinRange(source, possible.ranges.Max()) : [];
        int[] destinations = [.. possible.provincesIds, .. reachable, .. provinces.GetProvinceBy(source).neighbours.Select(link => link.provinceId)];
        if (destinations.Length == 0)
            return;
        var destination = destinations[dice.Between(0, destinations.Length)];
        creator.CreateCommand(source, destination, branch, queue.GetUnitsTotalMovingTo(destination, branch), command =>
        {
            if (command == null)
                return;
            Orders[command.type]++;
            queue.AddCommand(command);
        });
    }
}

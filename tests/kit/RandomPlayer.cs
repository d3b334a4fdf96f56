using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>
/// Gives random orders in the user's place, through the same creator that asks the user. It only tries what the map would
/// offer: idle troops of a province without orders, and provinces nearby.
/// </summary>
public sealed class RandomPlayer(RulesBattle game, IRandom dice)
{
    private readonly IBattle _battle = game.Battle;
    private readonly IBattleCommandsCreator _creator = game.Get<IBattleCommandsCreator>();
    private readonly IBattleCommandsQueue _queue = game.Get<IBattleCommandsQueue>();

    /// <summary>How many orders were given, by their kind.</summary>
    public Dictionary<BattleCommandType, int> Orders { get; } = Enum.GetValues<BattleCommandType>().ToDictionary(type => type, _ => 0);

    public int OrdersTotal => Orders.Values.Sum();

    /// <summary>Where the player would be asked which kind of order he means, any will do.</summary>
    public static void AnswerIn(SmallBattlePlan plan, IRandom dice)
    {
        BattleCommandType[] offered = [];
        var selector = new Stub<ITroopsActionSelectorView>();
        selector.Do(nameof(ITroopsActionSelectorView.FillWith), (BattleCommandType[] types, Vector3 _) => offered = types);
        selector.Do(nameof(ITroopsActionSelectorView.Show), () => selector.Raise(
            nameof(ITroopsActionSelectorView.OnActionSelected), offered[dice.Between(0, offered.Length)]));
        plan.Windows.Add(selector.Object);
    }

    /// <summary>Some orders, some of them taken back, the rest carried out.</summary>
    public void PlayPhase()
    {
        game.Dialogs.NextAnswer = dice.Between(0, 8) == 0; // or he would soon be at war with everybody
        foreach (var source in Enumerable.Range(0, _battle.userPlayer.provincesTotal).Select(_battle.userPlayer.GetProvinceAt).ToArray())
        {
            var branch = TroopsBranches.All[dice.Between(0, TroopsBranches.All.Length)];
            if (!CanOrder(source, branch))
                branch = _battle.userPlayer.army.GetTroopsAt(source)?.mainBranch ?? branch;
            if (CanOrder(source, branch) && ChooseDestination(source, branch) is { } destination)
                Order(source, destination, branch);
            if (dice.Between(0, 20) == 0)
                _queue.CancelCommandsFrom(source);
        }
        _queue.ApplyCommands();
    }

    private bool CanOrder(int source, TroopsBranch branch) => _battle.userPlayer.IsOwnerOf(source)
        && _queue.GetCommandFrom(source) == null && _battle.userPlayer.army.GetTroopsAt(source)?.HasIdleUnitsIn(branch) == true;

    private int? ChooseDestination(int source, TroopsBranch branch)
    {
        var possible = _creator.GetDestinationsForTroopsAt(source, branch, allowedMoves: null);
        var inRange = possible.ranges.Count > 0 ? _battle.GetProvincesWithinRange(source, possible.ranges.Max()) : [];
        int[] destinations = [.. possible.provincesIds, .. inRange, .. GetNeighbours(source)];
        return destinations.Length > 0 ? destinations[dice.Between(0, destinations.Length)] : null;
    }

    private void Order(int source, int destination, TroopsBranch branch) => _creator.CreateCommand(
        source, destination, branch, _queue.GetUnitsTotalMovingTo(destination, branch), command =>
        {
            if (command == null)
                return;
            Orders[command.type]++;
            _queue.AddCommand(command);
            if (command.type == BattleCommandType.Attack)
                JoinAttack(destination, branch);
        });

    /// <summary>The neighbours help if they can.</summary>
    private void JoinAttack(int destination, TroopsBranch branch)
    {
        foreach (var neighbour in GetNeighbours(destination))
        {
            if (CanOrder(neighbour, branch))
                Order(neighbour, destination, branch);
        }
    }

    private int[] GetNeighbours(int province) => [.. _battle.GetProvinceNeighbours(province).Select(link => link.provinceId)];
}

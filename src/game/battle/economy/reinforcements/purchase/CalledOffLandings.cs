using MapRoom.Commands;

namespace MapRoom.Economy;

/// <summary>
/// A truce or a surrender can call off a landing. Its troops are paid for and have no province to stay in, so
/// they arrive at home with the next reinforcements.
/// </summary>
public sealed class CalledOffLandings : BaseObject
{
    /// <summary>A cancelled command has already let go of its units.</summary>
    private readonly Dictionary<IBattleCommand, ReinforcementsInfo> _landings = [];
    private readonly IBattle _battle;
    private readonly IPendingReinforcementsRepository _pending;

    public CalledOffLandings(IBattle battle, IBattleCommandsQueue commandsQueue, IPendingReinforcementsRepository pending)
    {
        _battle = battle;
        _pending = pending;
        commandsQueue.OnCommandAdded += Remember;
        commandsQueue.OnCommandCancelled += SendHome;
        commandsQueue.OnCommandsApplied += _landings.Clear;
    }

    private void Remember(IBattleCommand command)
    {
        if (command.sourceProvinceId != LandingTroopsAttackCommandFactory.FromTheSea)
            return;
        _landings[command] = new ReinforcementsInfo(
            _battle.currentPlayer.country.id, command.destinationProvinceId, [.. command.participants]);
    }

    private void SendHome(IBattleCommand command)
    {
        if (_landings.Remove(command, out var troops))
            _pending.AddReinforcements(troops);
    }
}

namespace MapRoom.Commands;

/// <summary>
/// Strikes soften a province before anybody marches, relocations come before attacks,
/// and an attack meets the defenders together with all its supports.
/// </summary>
public sealed class BattleCommandExecutionSetSelector : BaseObject, IBattleCommandExecutionSetSelector
{
    public IReadOnlyList<IBattleCommand>? SelectCommandsForExecution(IReadOnlyList<IBattleCommand> pendingCommands) =>
        SelectSet(pendingCommands, IsDistantBlow, IsDistantBlow)
        ?? SelectSet(pendingCommands, IsBlow, IsBlow)
        ?? SelectSet(pendingCommands, static command => command.type == BattleCommandType.Relocate, static _ => true)
        ?? SelectSet(pendingCommands, static command => command.type == BattleCommandType.Attack, static _ => true);

    private static bool IsBlow(IBattleCommand command) => command.type == BattleCommandType.Blow;

    private static bool IsDistantBlow(IBattleCommand command) => IsBlow(command) && command.troopsBranch != TroopsBranch.Air;

    /// <summary>The first command that can lead a set, with all that may join it at the same destination.</summary>
    private static IReadOnlyList<IBattleCommand>? SelectSet(
        IReadOnlyList<IBattleCommand> pendingCommands,
        Func<IBattleCommand, bool> canLead,
        Func<IBattleCommand, bool> canJoin)
    {
        if (pendingCommands.FirstOrDefault(canLead) is not { } first)
            return null;
        return [.. pendingCommands.Where(command => command.destinationProvinceId == first.destinationProvinceId && canJoin(command))];
    }
}

using MapRoom.Commands;

namespace MapRoom.Ai;

public sealed class AiBattleCommandsExecutor(IBattle battle, IBattleCommandsQueue commandsQueue) : BaseObject, IAiBattleCommandsExecutor
{
    public void ExecuteCommand(
        BattleCommandType commandType, int sourceProvinceId, int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> participants)
    {
        AddCommand(commandType, sourceProvinceId, destinationProvinceId, participants);
        ApplyPendingCommands();
    }

    public void AddCommand(
        BattleCommandType commandType, int sourceProvinceId, int destinationProvinceId,
        IReadOnlyList<IPlayerArmyTroopsUnit> participants) =>
        commandsQueue.AddCommand(new BattleCommand(commandType, battle, sourceProvinceId, destinationProvinceId, participants));

    public void ApplyPendingCommands() => commandsQueue.ApplyCommands();

    public void CancelPendingCommands()
    {
        while (commandsQueue.commandsTotal > 0)
            commandsQueue.CancelCommand(commandsQueue.GetCommandAt(0));
    }
}

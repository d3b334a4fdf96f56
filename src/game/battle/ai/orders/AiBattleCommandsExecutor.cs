using MapRoom.Commands;
using MapRoom.Missions;

namespace MapRoom.Ai;

public sealed class AiBattleCommandsExecutor(IBattle battle, IBattleCommandsQueue commandsQueue, UserObjectives userObjectives)
    : BaseObject, IAiBattleCommandsExecutor
{
    public bool MayOccupy(int provinceId) => !userObjectives.AreLeftAloneBy(battle.currentPlayer.country.id, provinceId);

    public bool IsWantedByUser(int provinceId) => userObjectives.AreGuardedBy(battle.currentPlayer.country.id, provinceId);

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

using MapRoom.Commands;

namespace MapRoom.Economy;

/// <summary>Foresees how many units a province can take next turn. Attacks may fail, so their troops count as staying.</summary>
public sealed class ArrivalPlaces(IBattleCommandsQueue commandsQueue, IPendingReinforcementsRepository pending)
{
    public int CountFor(IPlayer player, int provinceId, TroopsBranch branch) =>
        player.GetFreeSlots(provinceId, branch) + CountLeaving(provinceId, branch)
        - commandsQueue.GetUnitsTotalMovingTo(provinceId, branch) - CountBought(player, provinceId, branch);

    private int CountLeaving(int provinceId, TroopsBranch branch) =>
        commandsQueue.GetCommandFrom(provinceId) is { type: BattleCommandType.Relocate } move && move.troopsBranch == branch
            ? move.participants.Count
            : 0;

    private int CountBought(IPlayer player, int provinceId, TroopsBranch branch) =>
        Enumerable.Range(0, pending.reinforcementsTotal).Select(pending.GetReinforcementsAt)
            .Where(group => group.playerCountryId == player.country.id && group.destinationProvinceId == provinceId
                && group.units[0].troopsBranch == branch)
            .Sum(group => group.units.Count);
}

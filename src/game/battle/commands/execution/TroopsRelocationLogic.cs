namespace MapRoom.Commands;

public sealed class TroopsRelocationLogic(IBattle battle) : BaseObject, ITroopsRelocationLogic
{
    public IReadOnlyList<TroopsRelocationResult> Run(IReadOnlyList<IBattleCommand> commands)
    {
        var results = new List<TroopsRelocationResult>();
        foreach (var command in commands)
        {
            if (!command.usedToRelocateParticipants)
                continue;
            var alive = command.participants.Where(unit => unit.alive).ToArray();
            if (alive.Length == 0)
                continue;
            results.Add(RelocateCommandParticipants(command.sourceProvinceId, command.destinationProvinceId, alive));
        }
        return results;
    }

    private TroopsRelocationResult RelocateCommandParticipants(
        int sourceProvinceId, int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> aliveParticipants)
    {
        var countryId = battle.GetProvinceOwnerId(sourceProvinceId);
        var player = battle.GetPlayer(countryId)!;
        var previousOwnerId = battle.GetProvinceOwnerId(destinationProvinceId);
        if (previousOwnerId != countryId)
            battle.OccupyProvince(destinationProvinceId, player);
        player.army.MoveUnits(sourceProvinceId, destinationProvinceId, aliveParticipants);
        GiveUpSeaWithoutShips(sourceProvinceId, player);
        return new TroopsRelocationResult(
            sourceProvinceId, destinationProvinceId, previousOwnerId, previousOwnerId != countryId, aliveParticipants.GetTypesWithLevels());
    }

    private void GiveUpSeaWithoutShips(int provinceId, IPlayer player)
    {
        if (provinceId < 0 || !battle.IsWaterProvince(provinceId))
            return;
        if (player.army.GetTroopsAt(provinceId) is not { } troops || troops.GetUnitsTotal(TroopsBranch.Navy) == 0)
            battle.SetWaterProvinceNeutral(provinceId);
    }
}

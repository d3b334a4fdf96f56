namespace MapRoom.Commands;

/// <summary>Moves that need no fight, as long as there is room for another unit.</summary>
public abstract class RelocateTroopsCommandFactory(IPlayer userPlayer, IBattle battle) : BattleCommandFactoryBase(userPlayer, battle)
{
    public override BattleCommandType commandType => BattleCommandType.Relocate;

    protected virtual bool DestinationOwnerValid(int destinationProvinceId) => userPlayer.IsOwnerOf(destinationProvinceId);

    protected virtual bool DestinationProvinceReachableFrom(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch) =>
        battle.CanCross(sourceProvinceId, destinationProvinceId, branch);

    protected override bool CanCreateMoveBetween(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) =>
        DestinationOwnerValid(destinationProvinceId)
        && DestinationProvinceReachableFrom(sourceProvinceId, destinationProvinceId, branch)
        && GetDesiredCommandParticipants(destinationProvinceId, branch, unitsWaitingMoveToDestinationTotal) > 0;

    protected override int GetDesiredCommandParticipants(
        int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) =>
        PlayerArmy.MAX_UNITS_IN_DIVISION - battle.GetUnitsTotalAt(destinationProvinceId, branch) - unitsWaitingMoveToDestinationTotal;

    /// <summary>Neighbours without room are shown too: the user may make room there first.</summary>
    protected override IReadOnlyList<int>? SelectPossibleDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch) =>
        [.. battle.GetProvinceNeighbours(provinceId)
            .Where(neighbour => DestinationOwnerValid(neighbour.provinceId)
                && neighbour.CanMoveTroopsFrom(provinceId, userPlayer.country.id, branch))
            .Select(neighbour => neighbour.provinceId)];
}

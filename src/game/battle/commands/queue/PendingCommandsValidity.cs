namespace MapRoom.Commands;

/// <summary>
/// Remembers who owned the destinations when the commands began to run. Without it, a province that a surrender
/// hands to a country at peace would be taken from it without a war.
/// </summary>
internal sealed class PendingCommandsValidity
{
    private readonly IBattle _battle;
    private readonly IBattleCommandsQueue _queue;
    private readonly Dictionary<int, int> _firstOwners = [];

    public PendingCommandsValidity(IBattle battle, IBattleCommandsQueue queue)
    {
        (_battle, _queue) = (battle, queue);
        foreach (var command in queue.All())
            _firstOwners[command.destinationProvinceId] = battle.GetProvinceOwnerId(command.destinationProvinceId);
    }

    private int actingCountryId => _battle.currentPlayer.country.id;

    public bool IsValid(IBattleCommand command) => HasSource(command) && HasTarget(command);

    private bool HasSource(IBattleCommand command) =>
        command.sourceProvinceId < 0 || _battle.GetProvinceOwnerId(command.sourceProvinceId) == actingCountryId;

    private bool HasTarget(IBattleCommand command)
    {
        var provinceId = command.destinationProvinceId;
        var ownerId = _battle.GetProvinceOwnerId(provinceId);
        return ownerId == _firstOwners.GetValueOrDefault(provinceId, ownerId)
            || (ownerId == actingCountryId && HasRoom(command))
            || _battle.IsNeutralProvince(provinceId)
            || (command.type != BattleCommandType.Relocate && _battle.AreInEnemiesRelations(actingCountryId, ownerId));
    }

    /// <summary>A beaten landing may have fled into the province that others were to take.</summary>
    private bool HasRoom(IBattleCommand command) =>
        _queue.GetUnitsTotalMovingTo(command.destinationProvinceId, command.troopsBranch)
        <= _battle.currentPlayer.GetFreeSlots(command.destinationProvinceId, command.troopsBranch);
}

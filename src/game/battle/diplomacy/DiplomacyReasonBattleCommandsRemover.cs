using MapRoom.Commands;

namespace MapRoom.Diplomacy;

/// <summary>Calls off the pending commands that diplomacy has made impossible.</summary>
public sealed class DiplomacyReasonBattleCommandsRemover : BaseObject
{
    private readonly IBattleCommandsQueue _commandsQueue;
    private readonly IBattle _battle;

    public DiplomacyReasonBattleCommandsRemover(
        IBattleCommandsQueue commandsQueue, IBattle battle, ICountriesRelationsProvider countriesRelations,
        ILendedDivisionsDistributor lending)
    {
        _commandsQueue = commandsQueue;
        _battle = battle;
        countriesRelations.OnAnyRelationChanged += () => CancelAll(CrossesLockedSeaWay);
        countriesRelations.OnWarFinished += WarFinished;
        lending.OnDivisionsReturned += (_, _, _) => CancelAll(HasLostUnits);
    }

    private void WarFinished(int countryId1, int countryId2) => CancelAll(command => IsFightBetween(command, countryId1, countryId2));

    /// <summary>A cancelled attack takes its supports with it, so the walk starts over after each one.</summary>
    private void CancelAll(Func<IBattleCommand, bool> isImpossible)
    {
        for (var i = _commandsQueue.commandsTotal - 1; i >= 0; i--)
        {
            var command = _commandsQueue.GetCommandAt(i);
            if (!isImpossible(command))
                continue;
            _commandsQueue.CancelCommand(command);
            i = _commandsQueue.commandsTotal;
        }
    }

    private bool CrossesLockedSeaWay(IBattleCommand command)
    {
        if (command is not
            {
                type: BattleCommandType.Attack or BattleCommandType.Support or BattleCommandType.Relocate,
                sourceProvinceId: >= 0,
                troopsBranch: TroopsBranch.Land,
            })
            return false;
        var source = command.sourceProvinceId;
        var way = _battle.GetProvinceNeighbours(source).FirstOrDefault(neighbour => neighbour.provinceId == command.destinationProvinceId);
        return way != null && !way.CanMoveTroopsFrom(source, _battle.GetProvinceOwnerId(source), TroopsBranch.Land);
    }

    private bool IsFightBetween(IBattleCommand command, int countryId1, int countryId2)
    {
        var sides = (_battle.currentPlayer.country.id, _battle.GetProvinceOwnerId(command.destinationProvinceId));
        return command.type is BattleCommandType.Attack or BattleCommandType.Blow
            && (sides == (countryId1, countryId2) || sides == (countryId2, countryId1));
    }

    /// <summary>Borrowed units that went home in the middle of a turn would march on, and then stand in two armies.</summary>
    private bool HasLostUnits(IBattleCommand command) => command.sourceProvinceId >= 0
        && command.participants.Any(unit => _battle.GetProvinceTroops(command.sourceProvinceId)?.HasUnit(unit) != true);
}

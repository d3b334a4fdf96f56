using MapRoom.Commands;

namespace MapRoom.Economy;

public sealed class UserReinforcementsEventsProvider : BaseObject, IUserReinforcementsEventsProvider
{
    private readonly IPlayer _userPlayer;

    public UserReinforcementsEventsProvider(IPlayer userPlayer, IAddPendingReinforcementsAction arrivals, IBattleCommandsQueue commands)
    {
        _userPlayer = userPlayer;
        arrivals.OnReinforcementsArrived += ReportArrival;
        commands.OnCommandPerformed += ReportLandings;
    }

    public event UserReinforcementsArrivedDelegate? OnUserReinforcementsArrived;

    private void ReportArrival(ReinforcementsInfo group)
    {
        if (group.playerCountryId == _userPlayer.country.id)
            Report(group.destinationProvinceId, group.units[0].type, group.units.Count);
    }

    private void ReportLandings(IBattleCommandsExecutionResult result)
    {
        foreach (var move in result.relocations ?? [])
            if (move is { fromProvinceId: LandingTroopsAttackCommandFactory.FromTheSea, relocatedTypes: [var first, ..] }
                && _userPlayer.IsOwnerOf(move.toProvinceId))
                Report(move.toProvinceId, first.type, move.relocatedTypes.Count);
    }

    private void Report(int provinceId, TroopsUnitType unitType, int count) =>
        OnUserReinforcementsArrived?.Invoke(new UserReinforcementsInfo(_userPlayer.country.id, provinceId, unitType, count));
}

using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>How often the others ask something of a user who fights a war.</summary>
internal sealed class EnvoyFigures : WarFigures
{
    private int _envoys;
    private double _turnsAtWar;

    /// <summary>What waits for the user now was made at this turn's start: he answers everything before he moves.</summary>
    public override void EndTurn(ComputerWar war, int turn)
    {
        if (war.Battle.userPlayer.isDestroyed || !war.Get<ICountriesRelationsProvider>().GetUserDiplomacy().alliance.hasEnemies)
            return;
        _turnsAtWar++;
        _envoys += war.Get<IAIDiplomacyOffersQueue>().offersCount
            + war.Get<IReadOnlyList<IAIRequestAction>>().Count(request => request.pendingRequestCountryId >= 0);
    }

    public override IEnumerable<WarRow> GetRows() =>
        [WarRow.Between("Turns between offers or requests to a user at war", _turnsAtWar / _envoys, least: 3, most: 10)];
}

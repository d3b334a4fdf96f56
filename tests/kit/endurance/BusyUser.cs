/*
 * Performs a random choice of user actions directly on the battle's services and then saves the
 * battle chunks. Act is the entry: it goes through the deeds in a fixed order and rolls for each,
 * and the deeds choose land, units and countries by the same dice or take the first match. Battle
 * and relations are resolved once, at construction, so an instance belongs to one running battle,
 * while the user is read afresh each time.
 */
namespace MapRoom.Tests.Kit;

/// <summary>
/// Leaves unfinished business in the user's turn, so that the rarer chunks have content. It works on the rules: neither the computer
/// nor random input lends divisions or breaks a truce often enough.
/// </summary>
public sealed class BusyUser(TestedGame game, IRandom dice)
{
    private const int Turns = 3;

    private readonly IBattle _battle = game.Get<IBattle>();
    private readonly ICountriesRelationsProvider _relations = game.Get<ICountriesRelationsProvider>();

    private IPlayer User => _battle.userPlayer;

    private int UserId => User.country.id;

    public void Act()
    {
        // March stands after AttackAlone, which applies the whole command queue. The other way
        // round, the relocation would be carried out at once and no longer be pending when the
        // battle is saved.
        Action[] deeds = [Buy, Lend, BreakTruce, MeetEvent, StirUpRising, CallVolunteers, AttackAlone, March];
        // The filter is lazy, so check and roll run just before each deed: once a deed has
        // destroyed the user, the rest are skipped. The upper bound is exclusive, so each deed has
        // a chance of one in three.
        foreach (var deed in deeds.Where(_ => !User.isDestroyed && dice.Between(0, 3) == 0))
            deed();
        game.Get<IBattleProgressFile>().SaveBattleChunks();
    }

    private void Buy()
    {
        game.Get<IReinforcementsQueue>()
            .Enqueue(ReinforcementsType.LandTroops, UserId, TroopsUnitType.Infantry, unitsAmount: 2, AnyOwnLand());
        if (game.Get<IReinforcementsRepository>().GetReinforcementsFor(UserId) is [var offer, ..])
            game.Get<IFreeReinforcementBonusAbilityProgress>().SetFreeReinforcementsCounter(UserId, offer.id, counter: 1);
    }

    private void Lend()
    {
        var distributor = game.Get<ILendedDivisionsDistributor>();
        foreach (var allyId in FindCountries(CountriesRelations.Ally).Where(id => distributor.GetEmptySlots(id) > 0))
        {
            // When nothing can be lent, the default pair has no units, and the list pattern below
            // rejects null like an empty list.
            var (province, units) = distributor.GetAvailableDivisionsToLend(UserId, allyId).FirstOrDefault();
            if (units is [var unit, ..] && !game.Get<ILendedDivisionsController>().IsLended(unit.id))
                distributor.PlaceLendedDivisions(_battle.GetPlayer(allyId)!, User, province, [unit], Turns);
        }
    }

    private void BreakTruce()
    {
        if (FindCountries(CountriesRelations.Enemy) is not [var enemyId, ..])
            return;
        // The truce is made only to be broken at once: the two countries end as enemies, as they
        // began, but both changes have gone through the relations.
        _relations.ChangeRelations(UserId, enemyId, CountriesRelations.Truce, Turns);
        _relations.ChangeRelations(UserId, enemyId, CountriesRelations.Enemy, turns: 0);
    }

    private void MeetEvent()
    {
        var events = Json.Read<EventsConfig>(new ContentFolder(Folders.Content), "configs/events_info").events;
        game.Get<IEventsParametersCreator>().CreateEvent(Pick(events).id, EventInfo.NoIndex, canBeRepeated: true, EventSubject.User);
    }

    private void StirUpRising()
    {
        var units = game.Get<ITroopsUnitsFactory>();
        var guerrilla = units.CreateUnit(TroopsUnitType.Infantry, units.guerrillaCountryId, forUserPlayer: false)!;
        game.Get<IGuerrillaUpsiringCommandApplicator>().AddAttackCommand(AnyOwnLand(), [guerrilla]);
    }

    private void CallVolunteers() => game.Get<IVolunteersSpawner>().AddVolunteers(User, TroopsUnitType.Infantry, amount: 2);

    /// <summary>It mostly fails, which the defenders remember.</summary>
    private void AttackAlone()
    {
        OrderOneUnit(BattleCommandType.Attack, province => _battle.AreInEnemiesRelations(UserId, _battle.GetProvinceOwnerId(province)));
        game.Get<IBattleCommandsQueue>().ApplyCommands();
    }

    private void March() =>
        OrderOneUnit(BattleCommandType.Relocate, id => User.IsOwnerOf(id) && User.GetFreeSlots(id, TroopsBranch.Land) > 0);

    private void OrderOneUnit(BattleCommandType type, Func<int, bool> isDestination)
    {
        var queue = game.Get<IBattleCommandsQueue>();
        var orders =
            from province in User.army.troopsProvinces
            from unit in User.army.GetTroopsAt(province)!.GetIdleUnits(TroopsBranch.Land)
            from link in _battle.GetProvinceNeighbours(province)
            where !unit.IsArtillery() && link.CanMoveTroopsFrom(province, UserId, TroopsBranch.Land) && isDestination(link.provinceId)
            select new BattleCommand(type, _battle, province, link.provinceId, [unit]);
        // The query is lazy: it does not run while other commands are queued, and otherwise stops
        // at the first match. Without a match the queue stays empty.
        if (queue.commandsTotal == 0 && orders.FirstOrDefault() is { } order)
            queue.AddCommand(order);
    }

    private int[] FindCountries(CountriesRelations relation) =>
    [
        .. _relations.allCountriesDiplomacies.Select(country => country.countryId)
            .Where(id => _relations.GetCountriesRelations(UserId, id, includeDestroyedCountries: false) == relation),
    ];

    private int AnyOwnLand() => Pick(User.GetAllProvinces(LandProvincesFilter.FILTER_ID));

    /// <summary>
    /// Needs a non-empty list. Three items give an index from 0 to 2.
    /// </summary>
    private T Pick<T>(IReadOnlyList<T> items) => items[dice.Between(0, items.Count)];
}

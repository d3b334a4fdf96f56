/*
 * Spends the user's resources on reinforcement offers until the amounts in the hire goals are
 * reached. Each call of `Buy` goes through the current offers and subtracts what it bought from
 * `_missing`, which lives as long as the buyer, so a purchase the user cannot afford now can be
 * made on a later call.
 */
namespace MapRoom.Tests.Kit;

/// <summary>A user who buys the units that a mission's goal counts, where it must be held if he can, and nothing else.</summary>
public sealed class GoalBuyer(
    IBattle battle, IReinforcementsInfoProvider offers, IResourcesPaymentTransaction purse, IReinforcementsQueue queue,
    IReadOnlyList<IReinforcementsDestinationsSource> destinations, IReadOnlyList<ITaskInfo> goals)
{
    private readonly int[] _held =
        [.. goals.OfType<ITaskInfo<OccupyProvincesParameters>>().SelectMany(goal => goal.parameters.provincesIds)];

    private readonly Dictionary<HireReinforcementsParameters, int> _missing = goals.OfType<ITaskInfo<HireReinforcementsParameters>>()
        .ToDictionary(goal => goal.parameters, goal => goal.parameters.amount);

    public void Buy()
    {
        // `TakeWhile` checks the remainder again before each offer. With 3 missing and offers of 2
        // units, it goes to 1, then to -1, and stops.
        foreach (var wanted in _missing.Keys)
            foreach (var offer in FindOffers(wanted.unitType).TakeWhile(_ => _missing[wanted] > 0))
                if (Buy(offer))
                    _missing[wanted] -= offer.unitsTotal;
    }

    /// <summary>
    /// Null types accept every unit. Land offers come first, then air and navy, which decides what
    /// the money goes to.
    /// </summary>
    private IEnumerable<IReinforcementStateInfo> FindOffers(TroopsUnitType[]? types) =>
        from kind in new[] { ReinforcementsType.LandTroops, ReinforcementsType.AirTroops, ReinforcementsType.NavyTroops }
        from offer in offers.GetReinforcementsOf(kind) ?? []
        where types == null || types.Contains(offer.unitsType)
        select offer;

    private bool Buy(IReinforcementStateInfo offer)
    {
        var user = battle.userPlayer;
        var places = destinations.First(source => source.supportedReinforcementsTypes.Contains(offer.reinforcementsType))
            .GetAllDestinationsFor(user, offer.unitsType, offer.unitsTotal);
        // All conditions are checked before paying, so a refused offer costs nothing, and
        // `places[0]` below exists.
        if (offer.turnsTillUnlock > 0 || offer.isBlocked || offer.hirePrice > user.availableResources || places.Count == 0)
            return false;
        purse.PerformPayment(offer.hirePrice);
        offers.LockReinforcementsEntity(offer.reinforcementsId);
        // Prefers the first destination that an occupation goal names, and otherwise takes the
        // first one available.
        queue.Enqueue(offer.reinforcementsType, user.country.id, offer.unitsType, offer.unitsTotal,
            places.FirstOrDefault(_held.Contains, places[0]));
        return true;
    }
}

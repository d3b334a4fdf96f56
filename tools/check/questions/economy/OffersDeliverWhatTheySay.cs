/*
 * Holds each offer in the reinforcements table to limits on amount and price, and to one branch of
 * arms. Repeated ids are reported first, then one line for each offer that breaks a rule. The two
 * BranchOf overloads map different enums onto TroopsBranch, which makes them comparable.
 */
using MapRoom.Economy;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each offer of troops deliver units of its own kind, in a number that fits into a province?</summary>
public sealed class OffersDeliverWhatTheySay : IQuestion
{
    private const string File = "configs/reinforcements.json";
    private const int MostUnits = 12;

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var offers = pack.Get<ReinforcementsParameters>("configs/reinforcements").availableReinforcements;
        return Find.Repeated("the offer", offers.Select(offer => offer.reinforcementsId), File).Concat(
            from offer in offers
            where offer.unitsAmount is < 1 or > MostUnits || offer.hirePrice < 0 || BranchOf(offer.reinforcementsType) != BranchOf(offer.unitsType)
            select $"{File}: {offer.reinforcementsId} offers {offer.unitsAmount} {offer.unitsType} for {offer.hirePrice} as {offer.reinforcementsType}; expected 1 to {MostUnits} units of that kind");
    }

    /// <summary>
    /// A type without an arm of its own counts as land.
    /// </summary>
    private static TroopsBranch BranchOf(ReinforcementsType type) => type switch
    {
        ReinforcementsType.AirTroops => TroopsBranch.Air,
        ReinforcementsType.NavyTroops => TroopsBranch.Navy,
        _ => TroopsBranch.Land,
    };

    /// <summary>
    /// The range relies on the enum's order: Submarine and all values above it are naval, unless
    /// the first arm has already taken them as aircraft.
    /// </summary>
    private static TroopsBranch BranchOf(TroopsUnitType type) => type switch
    {
        TroopsUnitType.Bomber or TroopsUnitType.Fighter => TroopsBranch.Air,
        >= TroopsUnitType.Submarine => TroopsBranch.Navy,
        _ => TroopsBranch.Land,
    };
}

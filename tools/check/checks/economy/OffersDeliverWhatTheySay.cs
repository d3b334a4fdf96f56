namespace MapRoom.ContentCheck;

/// <summary>Does each offer of troops deliver units of its own kind, in a number that fits into a province?</summary>
public sealed class OffersDeliverWhatTheySay : IContentCheck
{
    private const string Address = "configs/reinforcements";

    public void Run(Pack pack, Faults faults)
    {
        var offers = pack.Get<ReinforcementsParameters>(Address).availableReinforcements;
        faults.In(Address).Once("offer", offers.Select(offer => offer.reinforcementsId));
        foreach (var offer in offers)
        {
            var here = faults.In(Address).At(offer.reinforcementsId);
            here.Expect(offer.unitsAmount is > 0 and <= PlayerArmy.MAX_UNITS_IN_DIVISION,
                $"unitsAmount must be 1 to {PlayerArmy.MAX_UNITS_IN_DIVISION}");
            here.Expect(offer.hirePrice >= 0, "hirePrice must be 0 or more");
            here.Expect(BranchOf(offer.reinforcementsType) == TroopsBranches.Of(offer.unitsType),
                $"{offer.unitsType} do not come as {offer.reinforcementsType}");
        }
    }

    private static TroopsBranch BranchOf(ReinforcementsType type) => type switch
    {
        ReinforcementsType.AirTroops => TroopsBranch.Air,
        ReinforcementsType.NavyTroops => TroopsBranch.Navy,
        _ => TroopsBranch.Land,
    };
}

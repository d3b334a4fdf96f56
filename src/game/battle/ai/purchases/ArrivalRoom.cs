using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>
/// Keeps computer players from buying units that their bases have no room for. Such units would wait, and in a long peace
/// pile up without bound.
/// </summary>
public sealed class ArrivalRoom(IPendingReinforcementsRepository pending)
{
    /// <summary>What does not fit into the chosen province goes to the others, so their room counts as one.</summary>
    public bool IsEnoughFor(IReinforcements offer, IPlayer player, IReadOnlyList<int> provinces)
    {
        var branch = TroopsBranches.Of(offer.unitsType);
        var room = -CountWaiting(player.country.id, branch);
        for (var i = 0; i < provinces.Count; i++)
            room += player.GetFreeSlots(provinces[i], branch);
        return room >= offer.unitsTotal;
    }

    private int CountWaiting(int countryId, TroopsBranch branch)
    {
        var total = 0;
        for (var i = 0; i < pending.reinforcementsTotal; i++)
            if (pending.GetReinforcementsAt(i) is var group && group.playerCountryId == countryId && group.units[0].troopsBranch == branch)
                total += group.units.Count;
        return total;
    }
}

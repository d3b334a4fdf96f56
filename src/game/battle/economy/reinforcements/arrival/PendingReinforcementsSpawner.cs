namespace MapRoom.Economy;

/// <summary>Fills the chosen province first, if it still takes reinforcements, and then the locations nearest to it.</summary>
public abstract class PendingReinforcementsSpawner(IBattle battle) : BaseObject, IPendingReinforcementsSpawner
{
    public abstract bool Support(TroopsBranch troopsBranch);

    public IReadOnlyList<ReinforcementsInfo> SpawnReinforcement(ReinforcementsInfo reinforcements)
    {
        var placed = new List<ReinforcementsInfo>();
        if (battle.GetPlayer(reinforcements.playerCountryId) is not { } owner)
            return placed;
        var waiting = reinforcements.units.ToArray();
        foreach (var provinceId in GetProvincesInOrder(reinforcements))
        {
            var count = Math.Min(waiting.Length, owner.GetFreeSlots(provinceId, reinforcements.units[0].troopsBranch));
            if (count <= 0)
                continue;
            placed.Add(Place(owner, provinceId, waiting[..count]));
            waiting = waiting[count..];
        }
        return placed;
    }

    protected abstract IReadOnlyList<int> GetAvailableProvincesFor(int countryId, TroopsUnitType unitType);

    private IEnumerable<int> GetProvincesInOrder(ReinforcementsInfo reinforcements) =>
        GetAvailableProvincesFor(reinforcements.playerCountryId, reinforcements.units[0].type)
            .OrderBy(province => battle.GetWorldDistanceBetween(reinforcements.destinationProvinceId, province));

    private ReinforcementsInfo Place(IPlayer owner, int provinceId, IPlayerArmyTroopsUnit[] units)
    {
        if (!owner.IsOwnerOf(provinceId)) // neutral water before a dock
            battle.OccupyProvince(provinceId, owner);
        owner.army.MoveUnitsTo(provinceId, units);
        return new ReinforcementsInfo(owner.country.id, provinceId, units);
    }
}

using MapRoom.Commands;

namespace MapRoom.Diplomacy;

public sealed class LendedDivisionsDistributor(IBattle battle, IBattleCommandsQueue commandsQueue) : BaseObject, ILendedDivisionsDistributor
{
    private readonly DivisionsPlacement _placement = new(battle, commandsQueue);

    public event DivisionsLended? OnDivisionsLended;
    public event LendedDivisionsReturned? OnDivisionsReturned;
    public event LendedTroopsChangedDelegate? OnProvinceTroopsChanged;

    public IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> GetAvailableDivisionsToLend(int realOwnerId, int newOwnerId)
    {
        var army = battle.GetPlayer(realOwnerId)!.army;
        var borrower = battle.GetPlayer(newOwnerId)!;
        var available = new OrderedDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>>();
        foreach (var provinceId in army.troopsProvinces)
        {
            if (!borrower.IsNeighbourOf(battle.GetProvinceBy(provinceId)))
                continue;
            var units = army.GetTroopsAt(provinceId)!.GetIdleUnits(TroopsBranch.Land).FindAll(static unit => !unit.IsArtillery());
            if (units.Count > 0)
                available.Add(provinceId, units);
        }
        return available;
    }

    public int GetEmptySlots(int countryId) => battle.GetPlayer(countryId)!.army.troopsProvinces.Sum(_placement.GetEmptySlotsAmountOn);

    public IReadOnlyList<int> PlaceLendedDivisions(
        IPlayer newOwner, IPlayer realOwner, int selectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> chosenDivisions,
        int lendingDuration)
    {
        var plan = SelectPlaceForLendedDivisions(newOwner, selectedProvinceId, chosenDivisions.Count);
        OnDivisionsLended?.Invoke(chosenDivisions, newOwner.country.id, realOwner.country.id, lendingDuration);
        return MoveDivisions(realOwner, newOwner, chosenDivisions, plan);
    }

    public void ReturnLendedDivisions(IPlayer realOwner, IPlayer oldOwner, IReadOnlyList<IPlayerArmyTroopsUnit> divisions)
    {
        var held = divisions.Where(unit => oldOwner.army.FindUnit(unit.id) != null).ToList();
        if (held.Count == 0)
            return;
        var plan = _placement.GetClosestProvincesToPlace(realOwner, GetAllProvincesNeighbourToCountry(realOwner, oldOwner), held.Count);
        if (plan.Count == 0)
            return;
        var provinces = MoveDivisions(oldOwner, realOwner, held, plan);
        OnDivisionsReturned?.Invoke(oldOwner, realOwner, provinces);
    }

    private List<(int ProvinceId, int Units)> SelectPlaceForLendedDivisions(IPlayer newOwner, int selectedProvinceId, int unitsAmount)
    {
        var acrossBorder = battle.GetProvinceNeighbours(selectedProvinceId).Select(neighbour => neighbour.provinceId)
            .Where(newOwner.IsOwnerOf);
        var plan = _placement.GetClosestProvincesToPlace(newOwner, acrossBorder, unitsAmount);
        return plan.Sum(place => place.Units) >= unitsAmount ? plan : throw new InvalidOperationException(
            $"There is no place for lended units in provinces of country {newOwner.country.localizedName}. "
            + $"Amount of lended units: {unitsAmount}");
    }

    private IEnumerable<int> GetAllProvincesNeighbourToCountry(IPlayer owner, IPlayer neighbour) =>
        owner.GetAllProvinces(LandProvincesFilter.FILTER_ID).Where(provinceId => neighbour.IsNeighbourOf(battle.GetProvinceBy(provinceId)));

    private List<int> MoveDivisions(
        IPlayer from, IPlayer to, IEnumerable<IPlayerArmyTroopsUnit> divisions, List<(int ProvinceId, int Units)> plan)
    {
        var waiting = new Queue<IPlayerArmyTroopsUnit>(divisions);
        foreach (var (provinceId, units) in plan)
        {
            for (var left = units; left > 0; left--)
            {
                var unit = TakeFrom(from.army, waiting.Dequeue());
                unit.ChangeSide(belongsToUserPlayer: to == battle.userPlayer);
                to.army.MoveUnitsTo(provinceId, [unit]);
            }
            OnProvinceTroopsChanged?.Invoke(provinceId);
        }
        return plan.ConvertAll(place => place.ProvinceId);
    }

    private IPlayerArmyTroopsUnit TakeFrom(IPlayerArmy army, IPlayerArmyTroopsUnit unit)
    {
        var provinceId = army.FindUnit(unit.id)!.Value.ProvinceId;
        army.RemoveTroopsFrom(provinceId, [unit]);
        OnProvinceTroopsChanged?.Invoke(provinceId);
        return unit;
    }
}

using MapRoom.Commands;

namespace MapRoom.Economy;

/// <summary>Troops land in foreign provinces that border on the player's land or share a sea route with it.</summary>
public sealed class LandingReinforcementsDestinationsSource(IBattle battle, IBattleCommandsQueue commandsQueue)
    : BaseObject, IReinforcementsDestinationsSource
{
    public IReadOnlyList<ReinforcementsType> supportedReinforcementsTypes { get; } = [ReinforcementsType.LandingTroops];

    public bool HasProvinceFor(IPlayer player, TroopsUnitType unitType, int unitsTotal) => FindTargets(player, unitsTotal).Any();

    public IReadOnlyList<int> GetAllDestinationsFor(IPlayer player, TroopsUnitType unitType, int unitsTotal) =>
        [.. FindTargets(player, unitsTotal).Distinct()];

    private IEnumerable<int> FindTargets(IPlayer player, int unitsTotal) => player.GetAllProvinces(LandProvincesFilter.FILTER_ID)
        .SelectMany(battle.GetProvinceNeighbours)
        .Select(neighbour => neighbour.provinceId)
        .Where(provinceId => CanLandAt(provinceId, player.country.id, unitsTotal));

    private bool CanLandAt(int provinceId, int countryId, int unitsTotal) =>
        battle.CanCountriesAttackEachOther(countryId, battle.GetProvinceOwnerId(provinceId))
        && !battle.IsWaterProvince(provinceId)
        && commandsQueue.GetUnitsTotalMovingTo(provinceId, TroopsBranch.Land) + unitsTotal <= PlayerArmy.MAX_UNITS_IN_DIVISION;
}

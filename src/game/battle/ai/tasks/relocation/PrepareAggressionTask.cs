using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Masses units around an enemy province. The attack itself is another task's.</summary>
public abstract class PrepareAggressionTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : RelocateInternalTroopsTask(unitsRelocationOrder, battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    protected override bool useNativeProvincesAsSources => false;

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        battle.GetUnitsTotalAt(province, TroopsBranch.Land) > 0 && commandsExecutor.MayOccupy(province);

    /// <summary>
    /// First what decides the user's mission, then lost home provinces, then the enemy's cities: there are never enough reserves for
    /// all.
    /// </summary>
    protected override void OrderSourceProvinces(List<int> sourceProvinces, IPlayer player)
    {
        base.OrderSourceProvinces(sourceProvinces, player);
        MoveToFront(sourceProvinces, battle.IsImportant);
        MoveToFront(sourceProvinces, province => battle.IsHome(province, player.country.id));
        MoveToFront(sourceProvinces, commandsExecutor.IsWantedByUser);
    }

    protected override float GetForeignCountriesStrength(int playerCountryId) =>
        battle.GetProvinceTroops(state.selectedProvince).GetFightingStrength();

    /// <summary>Without the guards, which will stay behind.</summary>
    protected override float GetPlayerProvinceStrength(IPlayer player)
    {
        var strength = 0f;
        foreach (var province in battle.GetOwnLandAround(state.selectedProvince, player))
            strength += GetStrengthBeyondGuard(province, player);
        return strength;
    }

    protected override List<int> GetWeakProvinces(IPlayer player) => battle.GetOwnLandAround(state.selectedProvince, player)
        .FindAll(province => player.GetFreeSlots(province, TroopsBranch.Land) > 0);

    protected override bool DesiredSuperiorityAchieved(float foreignCountriesStrength, float playerTroopsStrength, IPlayer player) =>
        GetChancesOf(player).top <= 100 * playerTroopsStrength / foreignCountriesStrength;

    /// <summary>Who stands beside the victim has been counted already.</summary>
    protected override List<IPlayerArmyTroopsUnit> GetSpareUnits(int provinceId, IPlayer player) =>
        battle.GetOwnLandAround(state.selectedProvince, player).Contains(provinceId) ? [] : base.GetSpareUnits(provinceId, player);

    private float GetStrengthBeyondGuard(int provinceId, IPlayer player)
    {
        var troops = player.army.GetTroopsAt(provinceId);
        var total = troops.GetFightingUnitsTotal();
        var free = total - battle.GetGuard(provinceId, player, commandsExecutor, state.selectedProvince);
        return free > 0 ? troops.GetFightingStrength() * free / total : 0;
    }

    private static void MoveToFront(List<int> provinces, Predicate<int> isUrgent)
    {
        var urgent = provinces.FindAll(isUrgent);
        provinces.RemoveAll(isUrgent);
        provinces.InsertRange(0, urgent);
    }
}

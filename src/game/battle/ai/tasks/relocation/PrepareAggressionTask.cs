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

    protected override float GetForeignCountriesStrength(int playerCountryId) =>
        battle.GetProvinceTroops(state.selectedProvince).GetFightingStrength();

    protected override float GetPlayerProvinceStrength(IPlayer player)
    {
        var strength = 0f;
        foreach (var province in battle.GetOwnLandAround(state.selectedProvince, player))
            strength += player.army.GetTroopsAt(province).GetFightingStrength();
        return strength;
    }

    protected override List<int> GetWeakProvinces(IPlayer player) => battle.GetOwnLandAround(state.selectedProvince, player)
        .FindAll(province => player.GetFreeSlots(province, TroopsBranch.Land) > 0);

    protected override bool DesiredSuperiorityAchieved(float foreignCountriesStrength, float playerTroopsStrength, IPlayer player) =>
        GetChancesOf(player).top <= 100 * playerTroopsStrength / foreignCountriesStrength;
}

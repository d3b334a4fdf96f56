namespace MapRoom.Ai;

/// <summary>Sends the guards of key provinces and capitals behind the front.</summary>
public sealed class DefenseKeyProvincesTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : RelocateInternalTroopsTask(unitsRelocationOrder, battle, commandsExecutor, random, executeWhenHasEnemies: false)
{
    /// <summary>An enemy that no garrison matches: units keep coming until the garrison is complete.</summary>
    private const float ImaginedEnemyStrength = 1000000;

    private static readonly SuperiorityChances Always = new([new(lowerBound: 0, float.MaxValue), new(float.MaxValue, float.MaxValue)],
        [100, 100]);

    protected override SuperiorityChances ParseChances(string parameters) => Always;

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        battle.IsImportant(province)
        && !battle.IsWaterProvince(province)
        && !battle.IsBoundary(province, player.country.id);

    protected override int GetRoom(int weakProvinceId, IPlayer player) => Math.Min(base.GetRoom(weakProvinceId, player),
        battle.GetGuard(weakProvinceId, player, commandsExecutor) - player.army.GetTroopsAt(weakProvinceId).GetFightingUnitsTotal());

    protected override float GetForeignCountriesStrength(int playerCountryId) => ImaginedEnemyStrength;

    protected override float GetPlayerProvinceStrength(IPlayer player) => 0;

    protected override List<int> GetWeakProvinces(IPlayer player) => [state.selectedProvince];

    protected override bool DesiredSuperiorityAchieved(float foreignCountriesStrength, float playerTroopsStrength, IPlayer player) => false;
}

namespace MapRoom.Ai;

/// <summary>Reinforces provinces on the border, the most important first, until they match the troops across it.</summary>
public abstract class DefendBoundaryTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : RelocateInternalTroopsTask(unitsRelocationOrder, battle, commandsExecutor, random, executeWhenHasEnemies: false)
{
    private const int KeyProvinceRating = 100;
    private const int CapitalRating = 100000;

    protected abstract bool ProvincesSatisfiedAdditionalTaskConditions(int provinceId, IPlayer player);

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        !battle.IsWaterProvince(province)
        && ProvincesSatisfiedAdditionalTaskConditions(province, player)
        && battle.IsBoundary(province, player.country.id);

    protected override void OrderSourceProvinces(List<int> sourceProvinces, IPlayer player) =>
        Ranking.SortBestFirst(sourceProvinces, province => GetProvinceRating(province, player.country.id), province => province);

    protected override float GetForeignCountriesStrength(int playerCountryId) =>
        battle.GetForeignStrengthAround(state.selectedProvince, playerCountryId);

    protected override float GetPlayerProvinceStrength(IPlayer player) =>
        player.army.GetTroopsAt(state.selectedProvince).Units(TroopsBranch.Land).Sum(unit => unit.strength);

    protected override List<int> GetWeakProvinces(IPlayer player) => [state.selectedProvince];

    protected override bool DesiredSuperiorityAchieved(float foreignCountriesStrength, float playerTroopsStrength, IPlayer player) =>
        foreignCountriesStrength < playerTroopsStrength;

    private int GetProvinceRating(int provinceId, int playerCountryId)
    {
        var hasEnemies = false;
        var hasLostHome = false;
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
        {
            if (battle.IsWaterProvince(neighbour.provinceId)
                || !battle.IsEnemyProvince(neighbour.provinceId, playerCountryId))
                continue;
            hasEnemies = true;
            hasLostHome |= battle.IsHome(neighbour.provinceId, playerCountryId);
        }
        if (!hasEnemies)
            return 0;
        return (hasLostHome ? 2 : 1)
            + (battle.IsProvinceKey(provinceId) ? KeyProvinceRating : 0)
            + (battle.IsProvinceCapital(provinceId) ? CapitalRating : 0);
    }
}

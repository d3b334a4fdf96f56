namespace MapRoom.Ai;

/// <summary>Keeps garrisons behind the front: in key provinces, capitals, and wherever the user must go to win.</summary>
public sealed class DefenseKeyProvincesTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : RelocateInternalTroopsTask(unitsRelocationOrder, battle, commandsExecutor, random, executeWhenHasEnemies: false)
{
    /// <summary>An enemy that no garrison matches: units keep coming until the garrison is complete.</summary>
    private const float ImaginedEnemyStrength = 1000000;

    private static readonly SuperiorityChances Always = new([new(lowerBound: 0, float.MaxValue), new(float.MaxValue, float.MaxValue)],
        [100, 100]);

    private readonly Dictionary<string, GarrisonSizes> _garrisonSizes = [];

    /// <summary>The units in a key province, a comma, and those in the country's own capital.</summary>
    public override void AddConfig(string presetName, string parameters)
    {
        base.AddConfig(presetName, parameters);
        _garrisonSizes.TryAdd(presetName, GarrisonSizes.Parse(parameters));
    }

    protected override SuperiorityChances ParseChances(string parameters) => Always;

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        NeedsGarrison(province, player);

    /// <summary>Later tasks must leave the garrisons where they are, or this one would call them back in the next turn.</summary>
    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        if (state.firstExecution)
            memory.SetVariable(AiMemoryVariable.Garrisons,
                state.sourceProvinces.ToDictionary(province => province, province => GetGarrisonSize(province, player)));
        return base.ProcessSelectedProvince(player, memory);
    }

    protected override int GetRoom(int weakProvinceId, IPlayer player) => Math.Min(base.GetRoom(weakProvinceId, player),
        GetGarrisonSize(weakProvinceId, player) - player.army.GetTroopsAt(weakProvinceId).GetFightingUnitsTotal());

    /// <summary>Two adjacent key provinces would otherwise pull each other's garrisons back and forth forever.</summary>
    protected override int GetGuard(int provinceId, IPlayer player) =>
        NeedsGarrison(provinceId, player) ? GetGarrisonSize(provinceId, player) : base.GetGuard(provinceId, player);

    protected override float GetForeignCountriesStrength(int playerCountryId) => ImaginedEnemyStrength;

    protected override float GetPlayerProvinceStrength(IPlayer player) => 0;

    protected override List<int> GetWeakProvinces(IPlayer player) => [state.selectedProvince];

    protected override bool DesiredSuperiorityAchieved(float foreignCountriesStrength, float playerTroopsStrength, IPlayer player) => false;

    private bool NeedsGarrison(int provinceId, IPlayer player) =>
        (battle.IsImportant(provinceId) || commandsExecutor.IsWantedByUser(provinceId))
        && !battle.IsWaterProvince(provinceId)
        && !IsBoundary(provinceId, player.country.id);

    private int GetGarrisonSize(int provinceId, IPlayer player) =>
        battle.IsOwnCapital(provinceId, player) || commandsExecutor.IsWantedByUser(provinceId)
            ? _garrisonSizes[player.behaviorPreset].ownCapital
            : _garrisonSizes[player.behaviorPreset].keyProvince;
}

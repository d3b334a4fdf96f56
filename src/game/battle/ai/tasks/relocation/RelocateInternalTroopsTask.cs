namespace MapRoom.Ai;

/// <summary>
/// Reinforces weak provinces with rested units from the interior, up to the preset's highest superiority, then rolls whether they
/// move.
/// </summary>
public abstract class RelocateInternalTroopsTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random,
    bool executeWhenHasEnemies)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies)
{
    private readonly Dictionary<string, SuperiorityChances> _relocationChances = [];

    public override void AddConfig(string presetName, string parameters) =>
        _relocationChances.TryAdd(presetName, ParseChances(parameters));

    protected virtual SuperiorityChances ParseChances(string parameters) => SuperiorityChances.Parse(parameters);

    protected SuperiorityChances GetChancesOf(IPlayer player) => _relocationChances[player.behaviorPreset];

    protected abstract float GetForeignCountriesStrength(int playerCountryId);

    protected abstract float GetPlayerProvinceStrength(IPlayer player);

    /// <summary>The provinces to reinforce, in order of priority.</summary>
    protected abstract List<int> GetWeakProvinces(IPlayer player);

    protected abstract bool DesiredSuperiorityAchieved(float foreignCountriesStrength, float playerTroopsStrength, IPlayer player);

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        var foreignStrength = GetForeignCountriesStrength(player.country.id);
        var ownStrength = GetPlayerProvinceStrength(player);
        if (DesiredSuperiorityAchieved(foreignStrength, ownStrength, player))
            return true;
        var chances = GetChancesOf(player);
        var reinforcements = new Reinforcements(foreignStrength, ownStrength, chances.top);
        var minHealth = memory.GetVariable(AiMemoryVariable.MinIdleUnitsHealth, defaultValue: 0);
        foreach (var weakProvince in GetWeakProvinces(player))
            if (reinforcements.areWanted)
                reinforcements.Add(weakProvince, GetRoom(weakProvince, player), GetCandidates(weakProvince, minHealth, player));
        if (ShouldPerformAction(reinforcements.superiority, chances))
            reinforcements.EnqueueIn(unitsRelocationOrder);
        return true;
    }

    protected virtual int GetRoom(int weakProvinceId, IPlayer player) => player.GetFreeSlots(weakProvinceId, TroopsBranch.Land);

    /// <summary>Strongest first. Units with one move come from adjacent provinces, units with two from one province further.</summary>
    private List<RelocatedUnit> GetCandidates(int weakProvinceId, int minHealth, IPlayer player)
    {
        var firstLine = new List<int>();
        AddNeighboursOf(weakProvinceId, weakProvinceId, firstLine, player);
        var secondLine = new List<int>();
        foreach (var province in firstLine)
            if (player.GetFreeSlots(province, TroopsBranch.Land) != 0)
                AddNeighboursOf(province, weakProvinceId, secondLine, player);
        var candidates = new List<RelocatedUnit>();
        AddSpareUnitsFrom(firstLine, movePoints: 1, minHealth, candidates, player);
        AddSpareUnitsFrom(secondLine, movePoints: 2, minHealth, candidates, player);
        Ranking.SortStrongestFirst(candidates);
        return candidates;
    }

    private void AddNeighboursOf(int provinceId, int weakProvinceId, List<int> line, IPlayer player)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (neighbour.provinceId != weakProvinceId
                && player.IsOwnerOf(neighbour.provinceId)
                && neighbour.CanMoveTroopsFrom(provinceId, player.country.id, TroopsBranch.Land)
                && !line.Contains(neighbour.provinceId))
                line.Add(neighbour.provinceId);
    }

    private void AddSpareUnitsFrom(List<int> provinces, int movePoints, int minHealth, List<RelocatedUnit> units, IPlayer player)
    {
        foreach (var province in provinces)
            if (CanSpareUnits(province, player))
                foreach (var unit in player.army.GetTroopsAt(province)
                    .GetUnitsBeyondGuard(battle.GetGuard(province, player, commandsExecutor)))
                    if (unit.movePoints == movePoints && unit.os >= minHealth)
                        units.Add(new RelocatedUnit(unit, province));
    }

    /// <summary>Only the interior: a border must not be uncovered to cover another one.</summary>
    protected virtual bool CanSpareUnits(int provinceId, IPlayer player) => !battle.IsBoundary(provinceId, player.country.id);
}

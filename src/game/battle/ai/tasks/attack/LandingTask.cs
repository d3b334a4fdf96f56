using MapRoom.Commands;
using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Buys a landing force and drops it at once on an important enemy province at the front, or on aircraft and artillery.</summary>
public sealed class LandingTask(
    IReinforcementsRepository reinforcementsRepository, IReinforcementsQueue reinforcementsQueue, ITroopsUnitsFactory unitsFactory,
    IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    private const float SuperiorityOverNobody = 1000;

    private readonly Dictionary<string, (SuperiorityChances Key, SuperiorityChances Troops)> _attackChances = [];

    protected override bool useNativeProvincesAsSources => false;

    public override bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) =>
        base.ExecutionConditionSatisfiedFor(player, memory) && GetAvailableReinforcement(player) != null;

    /// <summary>The chances for important provinces, an ampersand, and those for all others.</summary>
    public override void AddConfig(string presetName, string parameters)
    {
        if (parameters.Split('&') is not [var key, var troops, ..])
            throw new FormatException($"'{parameters}' must hold two sets of chances joined by an ampersand.");
        _attackChances.TryAdd(presetName, (SuperiorityChances.Parse(key), SuperiorityChances.Parse(troops)));
    }

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        (IsImportant(province) || HasPrey(battle.GetProvinceTroops(province)))
        && commandsExecutor.MayOccupy(province)
        && HasPlayerNeighbours(province, player);

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        if (GetAvailableReinforcement(player) is not { } offer || !ShouldPerformAction(GetSuperiority(offer, player), GetChances(player)))
            return true;
        player.availableResources -= offer.hirePrice;
        reinforcementsQueue.Enqueue(offer.type, player.country.id, offer.unitsType, offer.unitsTotal, state.selectedProvince);
        reinforcementsRepository.LockReinforcement(player.country.id, offer.id);
        commandsExecutor.ApplyPendingCommands();
        return true;
    }

    /// <summary>The largest landing force that the player can buy now.</summary>
    private IReinforcements? GetAvailableReinforcement(IPlayer player)
    {
        IReinforcements? largest = null;
        foreach (var offer in reinforcementsRepository.GetReinforcementsFor(player.country.id) ?? [])
            if (offer.type == ReinforcementsType.LandingTroops
                && offer.unitsTotal > (largest?.unitsTotal ?? 0) && offer.CanBeHiredBy(player))
                largest = offer;
        return largest;
    }

    private float GetSuperiority(IReinforcements offer, IPlayer player)
    {
        var unitStrength = unitsFactory.GetUnitInfo(offer.unitsType, player.country.id)!.strengthFactor * PlayerArmyTroopsUnit.StartHealth;
        var defenders = battle.GetProvinceTroops(state.selectedProvince).GetFightingStrength();
        return defenders > 0 ? unitStrength * offer.unitsTotal / defenders * 100 : SuperiorityOverNobody;
    }

    private SuperiorityChances GetChances(IPlayer player)
    {
        var chances = _attackChances[player.behaviorPreset];
        return IsImportant(state.selectedProvince) ? chances.Key : chances.Troops;
    }

    private bool IsImportant(int provinceId) =>
        battle.IsImportant(provinceId) || battle.IsProvinceStrategical(provinceId);

    private static bool HasPrey(IPlayerArmyTroops? troops) => troops?.GetUnitsTotal(TroopsBranch.Air) > 0 || troops.HasArtillery();

    /// <summary>The army must be able to follow.</summary>
    private bool HasPlayerNeighbours(int provinceId, IPlayer player) =>
        battle.GetOwnLandAround(provinceId, player).Exists(neighbour => battle.CanCross(neighbour, provinceId, TroopsBranch.Land));
}

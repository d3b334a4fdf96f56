using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>A task that weighs enemy troops by what a strike at them is worth.</summary>
public abstract class BestBlowTargetSelectionTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AiTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    private const int ShipRating = 100000;
    private const int TanksRating = 10000;
    private const int ArtilleryRating = 500;

    /// <summary>The enemy provinces within range that are worth a strike.</summary>
    protected List<AiBattleCommandsTarget> SelectEnemyTargetInRange(float range, int troopsProvinceId, int playerCountryId)
    {
        var targets = new List<AiBattleCommandsTarget>();
        foreach (var province in battle.GetProvincesWithinRange(troopsProvinceId, range))
            if (battle.IsEnemyProvince(province, playerCountryId)
                && GetTroopsRating(battle.GetProvinceTroops(province)) is > 0 and var rating)
                targets.Add(new AiBattleCommandsTarget(province, rating));
        return targets;
    }

    /// <summary>A group reaches as far as its unit with the shortest range.</summary>
    protected static int GetRange(List<IPlayerArmyTroopsUnit> units)
    {
        var range = int.MaxValue;
        foreach (var unit in units)
            range = Math.Min(range, unit.range);
        return range;
    }

    /// <summary>Aircraft on the ground count for nothing.</summary>
    private static int GetTroopsRating(IPlayerArmyTroops? troops)
    {
        if (troops?.GetUnitsTotal(TroopsBranch.Navy) is > 0 and { } ships)
            return ships * ShipRating;
        var rating = 0;
        for (var i = 0; i < troops.GetLandUnitsTotal(); i++)
            rating += GetUnitRating(troops!.GetUnitAt(i, TroopsBranch.Land));
        return rating;
    }

    private static int GetUnitRating(IPlayerArmyTroopsUnit unit) =>
        unit.type == TroopsUnitType.Tanks ? TanksRating : unit.IsArtillery() ? ArtilleryRating : 1;
}

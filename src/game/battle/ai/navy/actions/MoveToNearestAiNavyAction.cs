namespace MapRoom.Ai;

/// <summary>Moves one sea closer to the nearest province of some kind, or stays next to one.</summary>
public abstract class MoveToNearestAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiNavyAction(provincesSelector, commandsExecutor, random)
{
    /// <summary>Whether the flotilla wants to lie next to such a province.</summary>
    protected abstract bool PropertyCheck(int provinceId, IBattle battle);

    protected override bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory)
    {
        if (GetNeighbours(flotilla.provinceId, new PropertyFilter(PropertyCheck)).Count > 0)
            return true;
        var seas = GetNeighbours(flotilla.provinceId, new NavyTroopsRelocationTargetsFilter(player, flotilla.idleUnits.Count));
        if (seas.Count == 0)
            return false;
        var nearest = BestTargets.Among(seas, sea => -sea.GetDistanceToNearest(WalkableCheck, PropertyCheck));
        return nearest.score > -AiCommandPossibleTarget.Unreachable && TryRelocate(flotilla, nearest.targets);

        bool WalkableCheck(int provinceId, IBattle battle) => provinceId != flotilla.provinceId && battle.IsWaterProvince(provinceId);
    }

    private sealed class PropertyFilter(ProvinceCheck check) : ITargetNeighbourFilter
    {
        public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) => check(neighbour.provinceId, battle);
    }
}

using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Moves into an empty sea that closes more sea routes than the flotilla's own.</summary>
public sealed class LockSeaRoutesAiNavyAction(ILockedSeaRoutesProvider lockedSeaRoutesProvider,
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiNavyAction(provincesSelector, commandsExecutor, random)
{
    protected override bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory)
    {
        var seas = GetNeighbours(flotilla.provinceId, new TargetsFilter(lockedSeaRoutesProvider));
        if (seas.Count == 0)
            return false;
        var best = BestTargets.Among(seas, sea => CountLockedRoutes(sea.provinceId));
        return best.score > CountLockedRoutes(flotilla.provinceId) && TryRelocate(flotilla, best.targets);
    }

    private int CountLockedRoutes(int provinceId) => lockedSeaRoutesProvider.GetRoutesLockedBy(provinceId).lockedRoutesTotal;

    private sealed class TargetsFilter(ILockedSeaRoutesProvider lockedSeaRoutesProvider) : ITargetNeighbourFilter
    {
        public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) =>
            battle.IsWaterProvince(neighbour.provinceId)
            && !battle.HasTroopsAt(neighbour.provinceId)
            && lockedSeaRoutesProvider.IsProvinceLockSeaRoutes(neighbour.provinceId);
    }
}

namespace MapRoom.Ai;

/// <summary>Cruises to any sea next to the flotilla that is open to it.</summary>
public sealed class MoveToNeighbourProvinceAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiNavyAction(provincesSelector, commandsExecutor, random)
{
    protected override bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory) =>
        TryRelocate(flotilla, GetNeighbours(flotilla.provinceId, new NavyTroopsRelocationTargetsFilter(player, flotilla.idleUnits.Count)));
}

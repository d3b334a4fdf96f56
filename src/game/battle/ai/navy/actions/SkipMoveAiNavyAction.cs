namespace MapRoom.Ai;

/// <summary>Stays at anchor.</summary>
public sealed class SkipMoveAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiNavyAction(provincesSelector, commandsExecutor, random)
{
    protected override bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory) => true;
}

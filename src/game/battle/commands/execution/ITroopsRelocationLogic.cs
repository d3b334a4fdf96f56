namespace MapRoom.Commands;

public interface ITroopsRelocationLogic
{
    /// <summary>Moves the living participants of all commands that move anybody; one result for each such command.</summary>
    IReadOnlyList<TroopsRelocationResult> Run(IReadOnlyList<IBattleCommand> commands);
}

namespace MapRoom.Commands;

public static class QueuedCommands
{
    /// <summary>In the order in which they were given. Don't add or cancel any meanwhile.</summary>
    public static Indexed<IBattleCommandsQueue, IBattleCommand> All(this IBattleCommandsQueue queue) =>
        new(queue, queue.commandsTotal, static (source, index) => source.GetCommandAt(index));
}

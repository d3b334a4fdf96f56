namespace MapRoom.Ai;

/// <summary>One kind of work in a computer player's turn. A single instance serves all players and presets.</summary>
public interface IAiTask
{
    /// <summary>Checked only before the task starts, not between its steps.</summary>
    bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory);

    bool repeatTwice { get; }

    /// <summary>One short step of work. True when the task is done.</summary>
    bool Perform(IPlayer player, IAiMemory memory);

    void AddConfig(string presetName, string parameters);
}

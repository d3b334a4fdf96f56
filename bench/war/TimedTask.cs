using System.Diagnostics;

namespace MapRoom.Bench;

/// <summary>A computer player's task with a stopwatch before it.</summary>
internal sealed class TimedTask(IAiTask task, TaskTime time) : IAiTask
{
    public bool repeatTwice => task.repeatTwice;

    public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => task.ExecutionConditionSatisfiedFor(player, memory);

    public void AddConfig(string presetName, string parameters) => task.AddConfig(presetName, parameters);

    public bool Perform(IPlayer player, IAiMemory memory)
    {
        var start = Stopwatch.GetTimestamp();
        var isDone = task.Perform(player, memory);
        time.Add(Stopwatch.GetElapsedTime(start));
        return isDone;
    }
}

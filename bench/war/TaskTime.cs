namespace MapRoom.Bench;

/// <summary>What one kind of task has cost so far, in milliseconds.</summary>
internal sealed class TaskTime
{
    public int Steps { get; private set; }
    public double Total { get; private set; }
    public double Longest { get; private set; }

    public void Add(TimeSpan step)
    {
        Steps++;
        Total += step.TotalMilliseconds;
        Longest = Math.Max(Longest, step.TotalMilliseconds);
    }
}

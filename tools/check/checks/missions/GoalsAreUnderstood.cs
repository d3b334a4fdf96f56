namespace MapRoom.ContentCheck;

/// <summary>
/// Does each goal have exactly the parameters of its kind? The game silently ignores an unknown key, which changes the goal.
/// </summary>
public sealed class GoalsAreUnderstood : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var goal in pack.Goals.Where(goal => !goal.IsGroup))
            Read(goal, faults);
    }

    private static void Read(Goal goal, Faults faults)
    {
        try
        {
            _ = goal.Parameters;
        }
        catch (InvalidDataException fault)
        {
            faults.Add(fault.Message);
        }
    }
}

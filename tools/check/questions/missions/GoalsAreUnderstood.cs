namespace MapRoom.ContentCheck;

/// <summary>
/// Does each goal have the parameters of its kind, letter for letter? The game passes over a key that it does not know, and asks
/// for something else.
/// </summary>
public sealed class GoalsAreUnderstood : IQuestion
{
    public void Ask(Pack pack, Faults faults)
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

namespace MapRoom.ContentCheck;

/// <summary>Does each goal have the parameters of its kind, letter for letter? The game passes over a key that it does not know, and asks for something else.</summary>
public sealed class GoalsAreUnderstood : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) => pack.Goals.Where(goal => !goal.IsGroup).Select(Read).OfType<string>();

    private static string? Read(Goal goal)
    {
        try
        {
            _ = goal.Parameters;
            return null;
        }
        catch (InvalidDataException fault)
        {
            return fault.Message;
        }
    }
}

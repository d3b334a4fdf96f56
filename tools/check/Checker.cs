namespace MapRoom.ContentCheck;

/// <summary>Asks every question of this assembly.</summary>
public static class Checker
{
    public static IReadOnlyList<string> FindFaults(Pack pack)
    {
        var faults = new Faults();
        foreach (var question in Questions())
            Ask(question, pack, faults);
        return [.. faults.All.Distinct()];
    }

    private static IEnumerable<IQuestion> Questions() =>
        from type in typeof(Checker).Assembly.GetTypes()
        where type.IsClass && typeof(IQuestion).IsAssignableFrom(type)
        orderby type.FullName
        select (IQuestion)Activator.CreateInstance(type)!;

    /// <summary>A file that cannot be read answers every question about it with the same fault.</summary>
    private static void Ask(IQuestion question, Pack pack, Faults faults)
    {
        try
        {
            question.Ask(pack, faults);
        }
        catch (InvalidDataException fault)
        {
            faults.Add(fault.Message);
        }
    }
}

namespace MapRoom.ContentCheck;

/// <summary>Asks every question of this assembly.</summary>
public static class Checker
{
    public static IReadOnlyList<string> FindFaults(Pack pack) =>
        [.. Questions().SelectMany(question => Ask(question, pack)).Distinct()];

    private static IEnumerable<IQuestion> Questions() =>
        from type in typeof(Checker).Assembly.GetTypes()
        where type.IsClass && typeof(IQuestion).IsAssignableFrom(type)
        orderby type.FullName
        select (IQuestion)Activator.CreateInstance(type)!;

    /// <summary>A file that cannot be read answers every question about it with the same fault.</summary>
    private static List<string> Ask(IQuestion question, Pack pack)
    {
        List<string> faults = [];
        try
        {
            faults.AddRange(question.FindFaults(pack));
        }
        catch (InvalidDataException fault)
        {
            faults.Add(fault.Message);
        }
        return faults;
    }
}

namespace MapRoom.ContentCheck;

/// <summary>Runs every check of this assembly.</summary>
public static class Checker
{
    public static IReadOnlyList<string> FindFaults(Pack pack)
    {
        var faults = new Faults();
        foreach (var check in Checks())
            Run(check, pack, faults);
        return [.. faults.All.Distinct()];
    }

    private static IEnumerable<IContentCheck> Checks() =>
        from type in typeof(Checker).Assembly.GetTypes()
        where type.IsClass && typeof(IContentCheck).IsAssignableFrom(type)
        orderby type.FullName
        select (IContentCheck)Activator.CreateInstance(type)!;

    /// <summary>A file that cannot be read fails every check that needs it with the same fault.</summary>
    private static void Run(IContentCheck check, Pack pack, Faults faults)
    {
        try
        {
            check.Run(pack, faults);
        }
        catch (InvalidDataException fault)
        {
            faults.Add(fault.Message);
        }
    }
}

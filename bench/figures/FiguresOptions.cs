namespace MapRoom.Bench;

/// <summary>What to measure.</summary>
/// <param name="Groups">All by default.</param>
/// <param name="OlderProgram">The executable of another build, whose start the game's is compared with.</param>
internal sealed record FiguresOptions(string[]? Groups = null, string? OlderProgram = null)
{
    public const string Usage = "figures [--only orders,war,turn,windows,start,map] [--beside OLDER_PROGRAM]";

    public static FiguresOptions Read(string[] arguments) => arguments switch
    {
        [] => new FiguresOptions(),
        ["--only", var groups, .. var rest] => Read(rest) with { Groups = groups.Split(',') },
        ["--beside", var program, .. var rest] => Read(rest) with { OlderProgram = program },
        _ => throw new ArgumentException($"'{arguments[0]}' is no option, or lacks its value. Usage: {Usage}"),
    };
}

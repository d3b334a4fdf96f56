namespace MapRoom.Bench;

/// <summary>Which missions to try; all of them unless a scenario or a country is named.</summary>
/// <param name="TriesAll">Whether the computer plays every mission, and not only each country's first.</param>
internal sealed record MissionsOptions(
    string? Scenario = null, int? Country = null, int Seeds = 5, int FirstSeed = 1, bool TriesAll = false)
{
    public const string Usage = "missions [--scenario ID] [--country ID] [--seeds 5] [--first-seed 1] [--all]";

    public static MissionsOptions Read(string[] arguments) => Read(new MissionsOptions(), arguments);

    private static MissionsOptions Read(MissionsOptions options, string[] arguments) => arguments switch
    {
        [] => options,
        ["--all", .. var rest] => Read(options with { TriesAll = true }, rest),
        ["--scenario", var id, .. var rest] => Read(options with { Scenario = id }, rest),
        ["--country", var id, .. var rest] => Read(options with { Country = Number(id) }, rest),
        ["--seeds", var count, .. var rest] => Read(options with { Seeds = Number(count) }, rest),
        ["--first-seed", var seed, .. var rest] => Read(options with { FirstSeed = Number(seed) }, rest),
        _ => throw new ArgumentException($"'{arguments[0]}' is not an option, or lacks its value. Usage: {Usage}"),
    };

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Which wars to play. What is wanted of the figures is meant for 20 seeds; with a few, chance decides.</summary>
/// <param name="Country">The user's. A bystander by default, so that all great powers are computer players like any other.</param>
/// <param name="ShowsCourse">Whether to tell of each war who owned how much when.</param>
internal sealed record WarOptions(
    string[] Scenarios, int Seeds = 20, int FirstSeed = 1, int Turns = 60, int Country = EuropeNation.Turkey, bool ShowsCourse = false)
{
    public const string Usage = "war [--scenario ID,ID] [--seeds 20] [--first-seed 1] [--turns 60] [--country ID] [--course]";

    public static WarOptions Read(string[] arguments) => Read(new WarOptions(["Europe1939", "Europe1941", "Europe1944"]), arguments);

    private static WarOptions Read(WarOptions options, string[] arguments) => arguments switch
    {
        [] => options,
        ["--course", .. var rest] => Read(options with { ShowsCourse = true }, rest),
        ["--scenario", var ids, .. var rest] => Read(options with { Scenarios = ids.Split(',') }, rest),
        ["--seeds", var count, .. var rest] => Read(options with { Seeds = Number(count) }, rest),
        ["--first-seed", var seed, .. var rest] => Read(options with { FirstSeed = Number(seed) }, rest),
        ["--turns", var count, .. var rest] => Read(options with { Turns = Number(count) }, rest),
        ["--country", var id, .. var rest] => Read(options with { Country = Number(id) }, rest),
        _ => throw new ArgumentException($"'{arguments[0]}' is not an option, or lacks its value. Usage: {Usage}"),
    };

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

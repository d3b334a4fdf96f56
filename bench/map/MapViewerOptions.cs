/*
 * Turns the command line into one immutable record, where flags count by their mere presence and
 * other options take the argument that follows their name or fall back to a default.
 */
namespace MapRoom.Bench;

/// <summary>
/// The command line of the map viewer: --level 1..5, --province id, --shot file.png, --measure, --check, --width, --height, --scenario
/// id, --country id, --language en.
/// </summary>
public sealed record MapViewerOptions(
    int Level, int Province, string? Shot, bool IsMeasured, int Width, int Height, string Scenario, int Country, string Language,
    bool ShowsFight, bool IsChecked)
{
    public static MapViewerOptions Read(string[] arguments) => new(
        Number(arguments, "--level", 3),
        Number(arguments, "--province", 120),
        Find(arguments, "--shot"),
        arguments.Contains("--measure"),
        Number(arguments, "--width", 1280),
        Number(arguments, "--height", 720),
        Find(arguments, "--scenario") ?? "Europe1939",
        Number(arguments, "--country", 11),
        Find(arguments, "--language") ?? "en",
        arguments.Contains("--fight"),
        arguments.Contains("--check"));

    /// <summary>
    /// Looks at the first occurrence only. With "--level 2 --shot", the shot is null, because
    /// nothing follows the last name.
    /// </summary>
    private static string? Find(string[] arguments, string name) =>
        Array.IndexOf(arguments, name) is var i and >= 0 && i + 1 < arguments.Length ? arguments[i + 1] : null;

    /// <summary>
    /// The default applies only when the value is missing; text that is not a whole number makes
    /// int.Parse throw.
    /// </summary>
    private static int Number(string[] arguments, string name, int otherwise) =>
        Find(arguments, name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : otherwise;
}

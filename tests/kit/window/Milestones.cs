using System.Text.RegularExpressions;

namespace MapRoom.Tests.Kit;

/// <summary>How far a game has come, read from its log. The same seed and the same clicks give the same milestones.</summary>
/// <param name="Passed">Turns, replays, tutorial texts and windows, in their order.</param>
/// <param name="TopWindow">Also tells of the locks, whose coming and going depends on the frame rate.</param>
internal sealed partial record Milestones(string[] Passed, string? TopWindow)
{
    private static readonly string[] Fleeting =
        ["Window UserInputLockWidget", "Window WaitDialog", "Window BattleHudWidget", "Window none"];

    public static Milestones Read(IEnumerable<string> log)
    {
        var lines = WithoutRepeats(log).Select(line => Milestone().Match(line).Value).Where(line => line != "").ToArray();
        var topWindow = Array.FindLast(lines, line => line.StartsWith("Window", StringComparison.Ordinal));
        return new Milestones(Array.FindAll(lines, line => !Fleeting.Contains(line)), topWindow);
    }

    public bool HaveReached(Milestones goal)
    {
        Assert.Equal(goal.Passed.Take(Passed.Length), Passed);
        return Passed.Length == goal.Passed.Length && TopWindow == goal.TopWindow;
    }

    /// <summary>The log file writes a repeated line only once.</summary>
    private static IEnumerable<string> WithoutRepeats(IEnumerable<string> log) =>
        log.Zip(log.Prepend("")).Where(pair => pair.First != pair.Second).Select(pair => pair.First);

    [GeneratedRegex(@"\b(Turn \d+|Window \w+|Tutorial shows \S+|Replay ends)$")]
    private static partial Regex Milestone();
}

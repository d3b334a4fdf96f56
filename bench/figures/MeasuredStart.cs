using System.Diagnostics;
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Starts the program in its window and reads in its log how far it is.</summary>
/// <param name="Elapsed">Wall-clock seconds; the least disturbed of some starts.</param>
/// <param name="Work">CPU milliseconds on all cores.</param>
/// <param name="Memory">Megabytes at the end.</param>
internal sealed record MeasuredStart(double Elapsed, double Work, double Memory)
{
    private const int Starts = 3;
    private const double Logos = 2;
    private static readonly string[] DisplayVariables = ["DISPLAY", "WAYLAND_DISPLAY"];

    public static bool HasDisplay =>
        !OperatingSystem.IsLinux() || DisplayVariables.Any(static name => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(name)));

    public static MeasuredStart[] ToMenu(string[] programs) => Array.ConvertAll(
        FindBest(programs, from: null, "Window MainMenuWidget"), start => start with { Elapsed = start.Elapsed - Logos });

    public static MeasuredStart[] ToBattle(string[] programs) =>
        FindBest(programs, "Window LoadingWidget", "Window BattleHudWidget", "--battle", "Europe1939:10:0");

    /// <summary>The programs take turns, so that a busy moment of the machine slows all of them.</summary>
    private static MeasuredStart[] FindBest(string[] programs, string? from, string to, params string[] options)
    {
        var rounds = Enumerable.Range(0, Starts).Select(_ => Array.ConvertAll(programs, it => Measure(it, from, to, options))).ToArray();
        return [.. programs.Select((_, index) => rounds.Select(round => round[index]).MinBy(start => start.Elapsed)!)];
    }

    private static MeasuredStart Measure(string program, string? from, string to, string[] options)
    {
        var folder = Folders.NewTemporary();
        AcceptTerms(folder);
        var clock = Stopwatch.StartNew();
        using var game = GameProcess.StartProgram(program, folder, options);
        if (from != null)
            game.WaitForLog(1, from);
        var (start, work) = from != null ? (clock.Elapsed, game.Work) : default;
        game.WaitForLog(1, to);
        return new MeasuredStart((clock.Elapsed - start).TotalSeconds, (game.Work - work).TotalMilliseconds, game.Memory / 1e6);
    }

    private static void AcceptTerms(string folder)
    {
        var store = new Store(new StoreFile(Path.Combine(folder, "progress.store")));
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, 1);
        store.SkipTutorial();
        store.Close();
    }
}

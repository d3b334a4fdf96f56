using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Measures the game's performance and memory against their budgets.</summary>
internal static class Figures
{
    private const int Levels = 5;

    /// <summary>False when a budget is exceeded.</summary>
    public static bool Print(FiguresOptions options)
    {
        TellLoad();
        (string Name, IEnumerable<Figure> Figures)[] groups =
        [
            ("orders", MeasureOrders()), ("war", MeasureWar()), ("turn", MeasureEndTurn()), ("windows", MeasureWindows()),
            ("start", MeasureStart(options.OlderProgram)), ("map", MeasureMap()),
        ];
        var areKept = true;
        foreach (var figure in groups.Where(group => options.Groups?.Contains(group.Name) ?? true).SelectMany(group => group.Figures))
        {
            Console.WriteLine(figure);
            areKept &= figure.IsKept;
        }
        return areKept;
    }

    /// <summary>Other processes inflate wall-clock time, but hardly affect CPU time.</summary>
    private static void TellLoad()
    {
        if (File.Exists("/proc/loadavg"))
            Console.WriteLine($"{Environment.ProcessorCount} processors, {File.ReadAllText("/proc/loadavg").Split(' ')[0]} programs "
                + $"at work. Where they are more, look at the work and not at the clock");
    }

    private static IEnumerable<Figure> MeasureOrders()
    {
        var worst = MeasuredOrders.FindWorstInNewProcess();
        yield return new("the orders of all countries, worst round, first included", worst.Elapsed, "ms", 20, worst.Work);
    }

    private static IEnumerable<Figure> MeasureWar()
    {
        using var war = new MeasuredWar("Europe1939", EuropeNation.UnitedKingdom, seed: 1);
        var turns = Enumerable.Range(0, 200).Select(_ => war.PlayRound()).ToArray();
        yield return new(
            "a round of all computer players, median", Median(turns.Select(turn => turn.Elapsed)), "ms", 15, MedianWork(turns));
        yield return new(
            "a round of all computer players, worst", turns.Max(turn => turn.Elapsed), "ms", 100, turns.Max(turn => turn.Work));
        yield return new("turn 200 as a multiple of turn 20", MedianWork(turns[190..]) / MedianWork(turns[15..25]), "", 2);
        yield return new("a frame while computer players think", turns.Max(turn => turn.LongestFrame), "ms", 21);
        yield return new("a saved battle, the largest up to turn 200", turns.Max(turn => turn.SavedBytes) / 1024f, "KB", 100);
        yield return new("saving a battle", turns.Max(turn => turn.Save), "ms", 50);
        yield return new("growth of memory from turn 50 to turn 200", turns[199].Memory - turns[49].Memory, "MB", 2);
    }

    private static IEnumerable<Figure> MeasureEndTurn()
    {
        var worst = BenchProcess.Ask<Wait>([MeasuredEndTurn.Command]);
        yield return new("from \"End turn\" to the player, replay skipped, worst", worst.Elapsed / 1000, "s", 1.5, worst.Work);
    }

    private static IEnumerable<Figure> MeasureWindows()
    {
        var openings = BenchProcess.Ask<Dictionary<string, Wait>>([MeasuredWindows.Command]);
        foreach (var (window, wait) in openings.OrderByDescending(opening => opening.Value.Work))
            yield return new($"first opening of {window}", wait.Elapsed, "ms", 100, wait.Work);
        Console.WriteLine($"Not opened, or only while loading: {string.Join(", ", MonkeysEndurance.FindOtherWindows(openings.Keys))}");
    }

    private static IEnumerable<Figure> MeasureStart(string? olderProgram)
    {
        if (!MeasuredStart.HasDisplay)
        {
            Console.WriteLine("Left out: the start of the game, which needs a display. A virtual one will do, such as that of xvfb-run");
            yield break;
        }
        string[] programs = olderProgram == null ? [GameProcess.Program] : [GameProcess.Program, olderProgram];
        var (menu, battle) = (MeasuredStart.ToMenu(programs), MeasuredStart.ToBattle(programs));
        yield return new("from start to main menu, without the logos", menu[0].Elapsed, "s", 3, menu[0].Work);
        yield return new("into a battle", battle[0].Elapsed, "s", 4, battle[0].Work);
        yield return new("memory in a battle", battle[0].Memory, "MB", 450);
        if (olderProgram == null)
            yield break;
        yield return new("to the menu, beside the older build", 100 * menu[0].Elapsed / menu[1].Elapsed, "%", 120, menu[1].Work);
        yield return new("into a battle, beside the older build", 100 * battle[0].Elapsed / battle[1].Elapsed, "%", 120, battle[1].Work);
    }

    private static IEnumerable<Figure> MeasureMap()
    {
        using var viewer = new MapViewer(MapViewerOptions.Read(["--measure"]));
        viewer.Run();
        for (var level = 1; level <= Levels; level++)
            yield return new($"the map in level {level}, resting or moving", viewer.Speeds[level - 1].FramesASecond, "fps", 30,
                viewer.Speeds[level - 1].Work);
        yield return new("a new colour for a province", viewer.ColouringMilliseconds, "ms", 1);
    }

    private static double MedianWork(Turn[] turns) => Median(turns.Select(turn => turn.Work));

    private static double Median(IEnumerable<double> values) => values.Order().ElementAt(values.Count() / 2);
}

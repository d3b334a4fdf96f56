namespace MapRoom.Bench;

/// <summary>Measures the game's performance and memory against their budgets.</summary>
internal static class Figures
{
    private const int Levels = 5;

    /// <summary>False when a budget is exceeded.</summary>
    public static bool Print()
    {
        TellLoad();
        var areKept = true;
        foreach (var figure in MeasureOrders().Concat(MeasureWar()).Concat(MeasureStart()).Concat(MeasureMap()))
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
            Console.WriteLine($"{Environment.ProcessorCount} processors, {File.ReadAllText("/proc/loadavg").Split(' ')[0]} programs at work. Where they are more, look at the work and not at the clock");
    }

    private static IEnumerable<Figure> MeasureOrders()
    {
        var worst = MeasuredOrders.FindWorstInNewProcess();
        yield return new("the orders of all countries, worst round, first included", worst.Elapsed, "ms", 20, worst.Work);
    }

    private static IEnumerable<Figure> MeasureWar()
    {
        using var war = new MeasuredWar("Europe1939", country: 10, seed: 1);
        var turns = Enumerable.Range(0, 200).Select(_ => war.PlayRound()).ToArray();
        yield return new("a round of all computer players, median", Median(turns.Select(turn => turn.Elapsed)), "ms", 100, Median(turns.Select(turn => turn.Work)));
        yield return new("a round of all computer players, worst", turns.Max(turn => turn.Elapsed), "ms", 300, turns.Max(turn => turn.Work));
        yield return new("turn 200 as a multiple of turn 20", Median(turns[190..].Select(turn => turn.Work)) / Median(turns[15..25].Select(turn => turn.Work)), "", 2);
        yield return new("a frame while computer players think", turns.Max(turn => turn.LongestFrame), "ms", 21);
        yield return new("a saved battle", turns.Max(turn => turn.SavedBytes) / 1024f, "KB", 300);
        yield return new("saving a battle", turns.Max(turn => turn.Save), "ms", 50);
        yield return new("growth of memory from turn 50 to turn 200", turns[199].Memory - turns[49].Memory, "MB", 2);
    }

    private static IEnumerable<Figure> MeasureStart()
    {
        var menu = MeasuredStart.ToMenu();
        yield return new("from start to main menu, without the logos", menu.Elapsed, "s", 3, menu.Work);
        var battle = MeasuredStart.ToBattle();
        yield return new("into a battle", battle.Elapsed, "s", 4, battle.Work);
        yield return new("memory in a battle", battle.Memory, "MB", 600);
    }

    private static IEnumerable<Figure> MeasureMap()
    {
        using var viewer = new MapViewer(MapViewerOptions.Read(["--measure"]));
        viewer.Run();
        for (var level = 1; level <= Levels; level++)
            yield return new($"the map in level {level}, resting or moving", viewer.Speeds[level - 1].FramesASecond, "fps", 30, viewer.Speeds[level - 1].Work);
        yield return new("a new colour for a province", viewer.ColouringMilliseconds, "ms", 1);
    }

    private static double Median(IEnumerable<double> values) => values.Order().ElementAt(values.Count() / 2);
}

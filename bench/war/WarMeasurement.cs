using System.Diagnostics;
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Plays wars of computer players and tells who owned how much when, and what a round of all of them costs.</summary>
internal sealed class WarMeasurement(string scenario, int wars, int turns)
{
    private const int TurnsBetweenRows = 10;

    private readonly Dictionary<string, TaskTime> _taskTimes = [];
    private readonly List<double> _rounds = [];

    public void Run()
    {
        for (var seed = 1; seed <= wars; seed++)
            Play(seed);
        _rounds.Sort();
        Console.WriteLine($"A round of all computer players: median {_rounds[_rounds.Count / 2]:0.0} ms, worst {_rounds[^1]:0.0} ms");
        foreach (var (name, time) in _taskTimes.OrderByDescending(pair => pair.Value.Total))
            Console.WriteLine($"  {name,-28} {time.Total / _rounds.Count,6:0.00} ms a round, longest step {time.Longest,5:0.0} ms, {time.Steps / _rounds.Count} steps");
    }

    private void Play(int seed)
    {
        using var war = new ComputerWar(seed, scenario);
        PutStopwatches(war);
        var countries = Enumerable.Range(0, war.Players.playersTotal).Select(war.Players.GetPlayerAt).ToArray();
        var rows = new List<int[]>();
        while (war.Battle.turnNumber <= turns)
        {
            if (war.Battle.turnNumber % TurnsBetweenRows == 1)
                rows.Add([.. countries.Select(player => player.GetProvincesCount("land")), war.ConquestsTotal]);
            var start = Stopwatch.GetTimestamp();
            war.PlayRound();
            _rounds.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Print(seed, countries, rows);
    }

    /// <summary>Only the countries that have won or lost land.</summary>
    private static void Print(int seed, IPlayer[] countries, List<int[]> rows)
    {
        int[] columns = [.. Enumerable.Range(0, countries.Length).Where(column => rows.Exists(row => row[column] != rows[0][column])), countries.Length];
        Console.WriteLine($"war {seed} | {string.Join(" | ", columns[..^1].Select(column => countries[column].country.localizedName))} | conquests");
        for (var i = 0; i < rows.Count; i++)
            Console.WriteLine($"turn {i * TurnsBetweenRows + 1} | {string.Join(" | ", columns.Select(column => rows[i][column]))}");
        Console.WriteLine();
    }

    private void PutStopwatches(ComputerWar war)
    {
        var repository = war.Get<IAiTasksRepository>();
        for (var i = 0; i < war.Players.playersTotalWithGuerrilla; i++)
            PutStopwatches((IList<IAiTask>)repository.GetPlayerTasks(war.Players.GetPlayerAt(i).behaviorPreset));
    }

    private void PutStopwatches(IList<IAiTask> tasks)
    {
        for (var i = 0; i < tasks.Count; i++)
            if (tasks[i] is not TimedTask)
                tasks[i] = new TimedTask(tasks[i], GetTime(tasks[i].GetType().Name));
    }

    private TaskTime GetTime(string name)
    {
        if (!_taskTimes.TryGetValue(name, out var time))
            _taskTimes[name] = time = new TaskTime();
        return time;
    }
}

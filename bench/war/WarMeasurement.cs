using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Plays wars with computer players on all sides and prints for each scenario a table of how they went.</summary>
internal sealed class WarMeasurement(WarOptions options)
{
    /// <summary>False when a row misses its target.</summary>
    public bool Run()
    {
        var areKept = true;
        foreach (var scenario in options.Scenarios)
        {
            var rows = Measure(scenario);
            Console.WriteLine($"{scenario}: {options.Seeds} wars of {options.Turns} turns");
            rows.ForEach(Console.WriteLine);
            Console.WriteLine();
            areKept &= rows.TrueForAll(row => row.IsKept);
        }
        return areKept;
    }

    private WarFigures[] CreateFigures(string scenario) =>
    [
        new HistoryFigures(scenario),
        new FrontFigures(scenario),
        new PurchaseFigures(scenario),
        new OrderFigures(),
        new DiplomacyFigures(scenario),
        new EventFigures(),
        new ScriptFigures(scenario, showsEach: options.ShowsCourse),
        .. options.ShowsCourse ? [new CourseFigures()] : Array.Empty<WarFigures>(),
    ];

    /// <summary>The first war is played twice. That also warms the JIT up before any round is timed.</summary>
    private List<WarRow> Measure(string scenario)
    {
        var rehearsal = Play(scenario, options.FirstSeed, CreateFigures(scenario), new RoundTimes());
        var figures = CreateFigures(scenario);
        var rounds = new RoundTimes();
        var endings = Enumerable.Range(options.FirstSeed, options.Seeds).Select(seed => Play(scenario, seed, figures, rounds)).ToList();
        var repeats = rehearsal != null && rehearsal == endings[0];
        return
        [
            WarRow.Share("Wars without a logged error", endings.ConvertAll(ending => ending != null), least: 10),
            new WarRow("The same seed gives the same war", repeats ? "yes" : "no", "yes", repeats),
            .. figures.Append(rounds).SelectMany(figure => figure.GetRows()),
        ];
    }

    /// <summary>The war's final state, or null if it failed.</summary>
    private string? Play(string scenario, int seed, WarFigures[] figures, RoundTimes rounds)
    {
        using var war = new ComputerWar(seed, scenario, options.Country);
        Array.ForEach(figures, figure => figure.BeginWar(war));
        try
        {
            while (war.Battle.turnNumber <= options.Turns)
                PlayRound(war, figures, rounds);
            return war.Describe();
        }
        catch (Exception error)
        {
            Console.Error.WriteLine($"{scenario}, seed {seed}, turn {war.Battle.turnNumber}: {error}");
            return null;
        }
    }

    private static void PlayRound(ComputerWar war, WarFigures[] figures, RoundTimes rounds)
    {
        var turn = war.Battle.turnNumber;
        rounds.Time(war.PlayRound);
        Array.ForEach(figures, figure => figure.EndTurn(war, turn));
    }
}

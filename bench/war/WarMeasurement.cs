using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Bench;

/// <summary>Plays wars with computer players on all sides and prints for each scenario a table of how they went.</summary>
internal sealed class WarMeasurement(WarOptions options)
{
    private const int GreatPowersTurns = 30;

    internal static readonly BattleStart[] GreatPowers =
    [
        .. from country in new[] { France, Germany, SovietUnion, UnitedKingdom, Italy } select new BattleStart("Europe1939", country),
        .. from country in new[] { Germany, SovietUnion, UnitedKingdom, Italy } select new BattleStart("Europe1941", country),
        .. from country in new[] { SovietUnion, Germany, UnitedKingdom, UnitedStates } select new BattleStart("Europe1944", country),
    ];

    /// <summary>False when a row misses its target.</summary>
    public bool Run()
    {
        var areKept = true;
        foreach (var scenario in options.Scenarios)
            areKept &= Print($"{scenario}: {options.Seeds} wars of {options.Turns} turns", Measure(scenario));
        if (options.Scenarios.Contains("Europe1939"))
            areKept &= Print("With a Germany that gets no orders in Europe1939", MeasureIdleGermany());
        if (GreatPowers.All(start => options.Scenarios.Contains(start.scenarioId)))
            areKept &= Print($"With a great power as the user: wars of {GreatPowersTurns} turns", MeasureGreatPowers());
        return areKept;
    }

    private static bool Print(string title, List<WarRow> rows)
    {
        Console.WriteLine(title);
        rows.ForEach(Console.WriteLine);
        Console.WriteLine();
        return rows.TrueForAll(row => row.IsKept);
    }

    private WarFigures[] CreateFigures(string scenario)
    {
        var orders = new OrderFigures();
        return
        [
            new HistoryFigures(scenario),
            new FrontFigures(scenario),
            new PurchaseFigures(scenario),
            orders,
            new RetreatFigures(orders),
            new OpponentFigures(scenario),
            new DiplomacyFigures(scenario),
            new EventFigures(),
            new ScriptFigures(scenario, showsEach: options.ShowsCourse),
            .. options.ShowsCourse ? [new CourseFigures()] : Array.Empty<WarFigures>(),
        ];
    }

    /// <summary>The first war is played twice. That also warms the JIT up before any round is timed.</summary>
    private List<WarRow> Measure(string scenario)
    {
        var start = new BattleStart(scenario, options.Country);
        var rehearsal = Play(start, options.FirstSeed, options.Turns, CreateFigures(scenario), new RoundTimes());
        var figures = CreateFigures(scenario);
        var rounds = new RoundTimes();
        var endings = Enumerable.Range(options.FirstSeed, options.Seeds)
            .Select(seed => Play(start, seed, options.Turns, figures, rounds)).ToList();
        var repeats = rehearsal != null && rehearsal == endings[0];
        return
        [
            WarRow.Share("Wars without a logged error", endings.ConvertAll(ending => ending != null), least: 10),
            new WarRow("The same seed gives the same war", repeats ? "yes" : "no", "yes", repeats),
            .. figures.Append(rounds).SelectMany(figure => figure.GetRows()),
        ];
    }

    /// <summary>
    /// The world resists a user who conquers, and sends envoys to one at war. A bystander sees neither, so all great powers tell it
    /// together.
    /// </summary>
    private List<WarRow> MeasureGreatPowers()
    {
        WarFigures[] figures = [new ResistanceFigures(), new EnvoyFigures()];
        foreach (var start in GreatPowers)
            for (var war = 0; war < Math.Max(1, options.Seeds / 4); war++)
                Play(start, options.FirstSeed + war, GreatPowersTurns, figures, new RoundTimes());
        return [.. figures.SelectMany(figure => figure.GetRows())];
    }

    private List<WarRow> MeasureIdleGermany()
    {
        var west = new IdleGermanyFigures();
        foreach (var seed in Enumerable.Range(options.FirstSeed, options.Seeds))
            Play(new BattleStart("Europe1939", Germany), seed, IdleGermanyFigures.LastTurn, [west], new RoundTimes(), isIdle: true);
        return [.. west.GetRows()];
    }

    /// <summary>The war's final state, or null if it failed.</summary>
    private static string? Play(BattleStart start, int seed, int turns, WarFigures[] figures, RoundTimes rounds, bool isIdle = false)
    {
        using var war = new ComputerWar(seed, start.scenarioId, start.countryId);
        Array.ForEach(figures, figure => figure.BeginWar(war));
        try
        {
            while (war.Battle.turnNumber <= turns)
                PlayRound(war, isIdle ? war.PlayRoundWithoutOrders : war.PlayRound, figures, rounds);
            return war.Describe();
        }
        catch (Exception error)
        {
            Console.Error.WriteLine($"{start.scenarioId}, seed {seed}, turn {war.Battle.turnNumber}: {error}");
            return null;
        }
    }

    private static void PlayRound(ComputerWar war, Action play, WarFigures[] figures, RoundTimes rounds)
    {
        var turn = war.Battle.turnNumber;
        rounds.Time(play);
        Array.ForEach(figures, figure => figure.EndTurn(war, turn));
    }
}

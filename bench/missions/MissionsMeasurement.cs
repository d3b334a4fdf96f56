using System.Collections.Concurrent;
using System.Text.Json;
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>
/// Prints how often each mission is won without orders, by buying what its goal counts, and with the AI in the player's place.
/// Myra's state is static, so each country runs in its own process.
/// </summary>
internal static class MissionsMeasurement
{
    public const string CountryCommand = "missions-of-country";

    private const int MaxProcesses = 4;

    /// <summary>False when a mission misses its target.</summary>
    public static bool Run(string[] arguments)
    {
        var rows = Partitioner.Create(ListCountries(MissionsOptions.Read(arguments)), loadBalance: true)
            .AsParallel().AsOrdered().WithDegreeOfParallelism(Math.Min(MaxProcesses, Environment.ProcessorCount))
            .SelectMany(country => BenchProcess.Ask<MissionRow[]>([CountryCommand, .. arguments, .. country]))
            .ToList();
        Print(rows);
        return rows.Count > 0 && rows.TrueForAll(row => row.IsKept);
    }

    /// <summary>Runs in the child process.</summary>
    public static void PrintCountry(MissionsOptions options) =>
        Console.WriteLine(JsonSerializer.Serialize(new CountryTrials(options.Scenario!, options.Country!.Value, options).Run()));

    /// <summary>The arguments that name each chosen country.</summary>
    private static string[][] ListCountries(MissionsOptions options) =>
    [
        .. from scenario in Json.Read<MissionsConfig>(new ContentFolder(Folders.Content), "configs/tasks").scenarios
           where options.Scenario == null ? scenario.scenarioId != "Tutorial" : scenario.scenarioId == options.Scenario
           from country in scenario.countries
           where options.Country == null || country.countryId == options.Country
           select new[] { "--scenario", scenario.scenarioId, "--country", $"{country.countryId}" },
    ];

    private static void Print(List<MissionRow> rows)
    {
        var firsts = rows.FindAll(row => row is { Index: 0, ComputerWins: not null });
        Console.WriteLine(MissionRow.Header);
        rows.ForEach(Console.WriteLine);
        Console.WriteLine($"Won without orders at most once in five: {rows.Count(row => row.NeedsOrders)} of {rows.Count} missions");
        var bought = rows.FindAll(row => row.BuyerWins != null);
        Console.WriteLine($"Won by buying alone at most once in four: {bought.Count(row => row.NeedsMoreThanMoney)} of {bought.Count} "
            + "whose goal counts new units");
        Console.WriteLine($"Won by the computer three in five: {firsts.Count(row => row.IsFairStart)} of {firsts.Count} first missions");
    }
}

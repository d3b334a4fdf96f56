using System.Diagnostics;

namespace MapRoom.Bench;

/// <summary>
/// A long run of numbered trials. A failed one is printed and the run goes on; its number repeats it. The game's screens share static
/// state, so to use more processors start several runs with different numbers.
/// </summary>
internal abstract class Endurance
{
    public const string Usage = "endure wars|restarts|damages|monkeys [FIRST [COUNT]]";

    protected abstract int UsualCount { get; }

    /// <summary>False when a trial has failed.</summary>
    public static bool Run(string[] arguments)
    {
        var endurance = Create(arguments.FirstOrDefault());
        var numbers = Array.ConvertAll(arguments[1..], text => int.Parse(text, CultureInfo.InvariantCulture));
        return endurance.Run(first: numbers is [var first, ..] ? first : 1, numbers is [_, var count] ? count : endurance.UsualCount);
    }

    /// <summary>Throws when the trial fails.</summary>
    protected abstract void Play(int number);

    protected virtual IEnumerable<string> Summarize() => [];

    private static Endurance Create(string? kind) => kind switch
    {
        "wars" => new WarsEndurance(),
        "restarts" => new RestartsEndurance(),
        "damages" => new DamagesEndurance(),
        "monkeys" => new MonkeysEndurance(),
        _ => throw new ArgumentException($"Usage: {Usage}"),
    };

    private bool Run(int first, int count)
    {
        var clock = Stopwatch.StartNew();
        var failures = Enumerable.Range(first, count).Count(number => !Passes(number));
        Console.WriteLine($"{count - failures} of {count} passed in {clock.Elapsed.TotalSeconds:0} s");
        foreach (var line in Summarize())
            Console.WriteLine(line);
        return failures == 0;
    }

    private bool Passes(int number)
    {
        try
        {
            Play(number);
            Console.WriteLine($"{number} passed");
            return true;
        }
        catch (Exception error)
        {
            Console.WriteLine($"{number} FAILED: {error}");
            return false;
        }
    }
}

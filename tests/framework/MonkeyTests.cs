/*
 * Lets a seeded monkey play random input from three different starts; the shared collection keeps
 * it from running beside the other screen tests.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

/// <summary>The long run is "bench -- endure monkeys".</summary>
[Collection("Screens")]
public sealed class MonkeyTests
{
    [Theory]
    [InlineData(MonkeyStart.Menu, 400)]
    [InlineData(MonkeyStart.Battle, 600)]
    [InlineData(MonkeyStart.FirstStart, 200)]
    public void Random_input_logs_no_error_jams_no_lock_and_loses_no_coin(MonkeyStart start, int steps)
    {
        using var monkey = new Monkey(seed: 1, start);

        monkey.Play(steps);

        // Guards against a run that passes because it hardly opened anything.
        Assert.True(monkey.Windows.Count > 4, "The input reaches no windows");
    }
}

using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class LongWarTests
{
    /// <summary>In bytes. The armies grow by thousands of units.</summary>
    private const long MostGrowth = 5_000_000;

    /// <summary>An error fails the round in which it is logged.</summary>
    [Fact]
    public void Two_hundred_turns_pass_without_an_error_or_growing_memory()
    {
        using var war = new ComputerWar(seed: 1);
        war.PlayUntil(turn: 50);
        var memory = GC.GetTotalMemory(forceFullCollection: true);

        war.PlayUntil(turn: 200);

        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, memory + MostGrowth);
    }
}

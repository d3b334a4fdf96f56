using System.Runtime.CompilerServices;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class LongWarTests
{
    /// <summary>In bytes. The armies grow by thousands of units.</summary>
    private const long MaxGrowth = 5_000_000;

    /// <summary>An error fails the round in which it is logged.</summary>
    [Fact]
    public void Two_hundred_turns_pass_without_an_error_or_growing_memory()
    {
        using var war = new ComputerWar(seed: 1);
        war.PlayUntil(turn: 50);
        var memory = MeasureMemory(war);

        war.PlayUntil(turn: 200);

        Assert.InRange(MeasureMemory(war), 0, memory + MaxGrowth);
    }

    /// <summary>Nobody watches this war, so the clips of all its fights stay queued. A player's replay would use them up.</summary>
    private static long MeasureMemory(ComputerWar war)
    {
        var playback = (PendingMovieClipsSequence)war.Get<IPendingMovieClipsSequence>();
        ClipsOf(playback).Clear();
        CallbacksOf(playback).Clear();
        return GC.GetTotalMemory(forceFullCollection: true);
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_pendingClips")]
    private static extern ref Queue<PendingMovieClip> ClipsOf(PendingMovieClipsSequence playback);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_finishedCallbacks")]
    private static extern ref List<CommandsMoviesFinishedDelegate> CallbacksOf(PendingMovieClipsSequence playback);
}

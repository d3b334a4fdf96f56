using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Short forms of "bench -- endure".</summary>
[Collection("Screens")]
public sealed class EnduranceTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(9)]
    public void A_war_logs_no_error_and_breaks_no_invariant(int seed) => CheckedWar.Play(seed, turns: 25);

    [Fact]
    public void A_restart_at_any_moment_restores_every_chunk_and_a_damaged_one_leaves_a_playable_game()
    {
        StoredBattle[] stored;
        using (var battle = new InterruptedBattle(seed: 3))
            stored = [.. Enumerable.Range(0, 4).Select(_ => battle.PlayAndRestart())];
        var dice = new EngineRandom(seed: 1);

        for (var left = 6; left > 0; left--)
            DamagedBattle.Play(Damage.Choose(stored, dice));
    }
}

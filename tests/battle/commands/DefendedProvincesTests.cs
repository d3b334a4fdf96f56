using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public class DefendedProvincesTests
{
    private readonly SmallBattlePlan _plan = new SmallBattlePlan()
        .Put(2, TroopsUnitType.Infantry, Place.RedBorder).Put(2, TroopsUnitType.Infantry, Place.RedCapital)
        .Put(9, TroopsUnitType.Infantry, Place.BlueBorder);

    /// <summary>The second battle goes on from what the first one has saved.</summary>
    [Fact]
    public void A_failed_attack_is_remembered_until_the_next_turn_is_over()
    {
        using var battle = _plan.Begin();
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Support, Place.RedCapital, Place.BlueBorder);
        battle.Apply();
        using var restored = _plan.Begin();
        GetChunk(restored).RestoreInternalProgressChunkStateFrom(GetChunk(battle).GetInternalProgressChunkState());

        foreach (var isRemembered in new[] { true, true, false })
        {
            Assert.Equal(isRemembered, Remembers(restored, Place.RedBorder, Nation.Red));
            Assert.Equal(isRemembered, Remembers(restored, Place.RedCapital, Nation.Red));
            Assert.False(Remembers(restored, Place.RedPort, Nation.Red));
            Assert.False(Remembers(restored, Place.RedBorder, Nation.Green));
            restored.EndTurn();
        }
    }

    [Fact]
    public void An_attack_counts_when_its_support_was_ordered_before_it()
    {
        using var battle = _plan.Begin();
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Order(BattleCommandType.Support, Place.RedCapital, Place.BlueBorder);
        battle.Order(BattleCommandType.Attack, -1, Place.BlueBorder, battle.Recruit(1, TroopsUnitType.Infantry));
        battle.Get<IBattleCommandsQueue>().CancelCommandsFrom(Place.RedBorder);

        battle.Apply();

        Assert.True(Remembers(battle, Place.RedCapital, Nation.Red));
    }

    private static bool Remembers(SmallBattle battle, int source, int countryId) =>
        battle.Get<IDefensedProvincesProvider>().ProvinceHasBeenDefended(Place.BlueBorder, source, countryId);

    private static IBattleProgressChunk GetChunk(SmallBattle battle) =>
        battle.Get<IReadOnlyList<IBattleProgressChunk>>().Single(chunk => chunk.progressChunkId == "defprov");
}

using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class UserMovesEventsProviderTests
{
    /// <summary>Two units of the command itself, three more on their way, five there already.</summary>
    [Theory]
    [InlineData(BattleCommandType.Relocate, true, 12 - 5 - (3 + 2) + 2)]
    [InlineData(BattleCommandType.Attack, true, 12 - (3 + 2) + 2)]
    [InlineData(BattleCommandType.Support, false, 12)]
    [InlineData(BattleCommandType.Blow, false, 12)]
    public void Offers_the_free_places_at_the_destination(BattleCommandType type, bool relocates, int expected)
    {
        var unit = new Stub<IPlayerArmyTroopsUnit>().Object;
        var command = new Stub<IBattleCommand>()
            .With(nameof(IBattleCommand.type), type)
            .With(nameof(IBattleCommand.usedToRelocateParticipants), relocates)
            .With<IReadOnlyList<IPlayerArmyTroopsUnit>>(nameof(IBattleCommand.participants), [unit, unit])
            .With(nameof(IBattleCommand.GetUnitsTotalAtDestination), 5);
        var queue = new Stub<IBattleCommandsQueue>()
            .With(nameof(IBattleCommandsQueue.GetCommandFrom), command.Object)
            .With(nameof(IBattleCommandsQueue.GetUnitsTotalMovingTo), 5);
        var places = 0;
        var selector = new Stub<ITroopsSelector>().Do(nameof(ITroopsSelector.Show),
            (BattleCommandType _, IReadOnlyList<IPlayerArmyTroopsUnit>? _, int free, TroopsSelectionResultDelegate _) => places = free);
        var battle = new Stub<IBattle>().With(nameof(IBattle.currentPlayer), new Stub<IPlayer>().Object);
        new UserMovesEventsProvider(battle.Object, new Stub<ISelectedProvince>().Object, queue.Object, selector.Object)
            .UpdateSelectedMoveTroops();
        Assert.Equal(expected, places);
    }

    [Fact]
    public void The_end_of_the_turn_is_offered_though_another_listener_throws()
    {
        using var errors = new LoggedErrors();
        var battle = new Stub<IBattle>().With(nameof(IBattle.currentPlayer), new Stub<IPlayer>().Object);
        var provider = new UserMovesEventsProvider(battle.Object, new Stub<ISelectedProvince>().Object,
            new Stub<IBattleCommandsQueue>().Object, new Stub<ITroopsSelector>().Object);
        int? pending = null;
        provider.OnPendingMovesAmountChanged += _ => throw new InvalidOperationException("listener");
        provider.OnPendingMovesAmountChanged += amount => pending = amount;

        provider.ApplyPendingMoves();

        Assert.Equal(0, pending);
    }
}

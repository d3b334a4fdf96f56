using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class ComputerReplayTests
{
    private const int MaxTurns = 30;

    /// <summary>Landings come from no province and bought ships from nowhere: the replay must cope with both.</summary>
    [Fact]
    public void The_player_can_watch_strikes_fleets_and_landings_to_the_end()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1941", EuropeNation.UnitedKingdom));
        game.WaitForBattle();
        game.Get<IEndGameTracker>().SetGoals(new EndlessGoal(), new EndlessGoal());
        List<Predicate<IBattleCommand>> unseen =
        [
            command => command.type == BattleCommandType.Blow,
            command => command.participants[0].troopsBranch == TroopsBranch.Navy,
            command => command.sourceProvinceId < 0,
        ];
        game.Get<IBattleCommandsQueue>().OnCommandAdded += command => unseen.RemoveAll(kind => kind(command));

        for (var turn = 0; turn < MaxTurns && unseen.Count > 0; turn++)
        {
            game.LetOthersMove();
            game.WaitForUser(seconds: 300);
        }

        Assert.Empty(unseen);
    }
}

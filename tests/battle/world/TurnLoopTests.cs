using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class TurnLoopTests
{
    [Fact]
    public void Everybody_with_land_moves_in_turn_and_the_guerrillas_only_once_they_hold_some()
    {
        using var battle = new SmallBattlePlan().Begin();
        var movers = new List<int>();
        battle.Battle.OnCurrentPlayerChanged += () => movers.Add(battle.Battle.currentPlayer.country.id);

        battle.EndTurn();
        battle.Battle.OccupyProvince(Place.Marsh, battle.PlayerOf(Nation.Guerrillas));
        battle.EndTurn();

        Assert.Equal([Nation.Blue, Nation.Green, Nation.Red, Nation.Blue, Nation.Green, Nation.Guerrillas, Nation.Red], movers);
        Assert.Equal(3, battle.Battle.turnNumber);
    }

    [Fact]
    public void With_all_others_destroyed_the_user_ends_whole_turns()
    {
        using var battle = new SmallBattlePlan().Begin();
        foreach (var province in (int[])[Place.BlueBorder, Place.BlueCapital, Place.BluePort, Place.GreenCapital, Place.GreenPort])
            battle.Battle.OccupyProvince(province, battle.Reds);

        battle.Reds.FinishMoves();

        Assert.Equal(2, battle.Battle.turnNumber);
        Assert.Same(battle.Reds, battle.Battle.currentPlayer);
        Assert.Equal(80, battle.Reds.availableResources);
    }

    [Fact]
    public void A_listener_may_end_the_new_players_turn_at_once()
    {
        using var battle = new SmallBattlePlan().Begin();
        battle.Battle.OnCurrentPlayerChanged += () =>
        {
            if (battle.Battle.currentPlayer != battle.Reds)
                battle.Battle.currentPlayer.FinishMoves();
        };

        battle.Reds.FinishMoves();

        Assert.Same(battle.Reds, battle.Battle.currentPlayer);
        Assert.Equal(2, battle.Battle.turnNumber);
    }

    [Fact]
    public void Turn_start_actions_see_the_new_turn_before_it_is_announced()
    {
        var log = new List<string>();
        var plan = new SmallBattlePlan();
        plan.Installers.Add(new Bindings(container =>
        {
            container.BindInstance(log);
            container.Bind<IBattleTurnStartAction, TurnStartLog>();
        }));
        using var battle = plan.Begin();
        battle.Battle.OnCurrentPlayerChanged += () => log.Add("changed");

        battle.EndTurn();

        Assert.Equal(["changed", "changed", "turn 2 of 2 with 30", "changed"], log);
    }

    private sealed class TurnStartLog(IBattle battle, List<string> log) : IBattleTurnStartAction
    {
        public void Perform() =>
            log.Add($"turn {battle.turnNumber} of {battle.currentPlayer.country.id} with {battle.currentPlayer.availableResources}");
    }
}

using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class EndGameTrackerTests
{
    private const string NeverLost = """{"provincesIds":[1,2,3],"shouldBeOwned":false}""";
    private readonly List<string> _ends = [];

    [Fact]
    public void A_goal_reached_is_a_victory_once_and_a_defeat_afterwards_closes_it()
    {
        using var battle = Begin("""{"provincesIds":[4],"shouldBeOwned":true}""");
        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        battle.EndTurn();
        battle.EndTurn();
        Assert.Equal(["victory, goes on"], _ends);

        Lose(battle);

        Assert.Equal(["victory, goes on", "victory, closed"], _ends);
        Assert.True(battle.Get<IEndGameTracker>().userFailedBattle);
    }

    [Fact]
    public void Defeat_comes_before_victory()
    {
        using var battle = Begin("""{"provincesIds":[4],"shouldBeOwned":false}""", defeat: """{"provincesIds":[3],"shouldBeOwned":true}""");
        battle.EndTurn();
        Assert.Equal(["defeat"], _ends);
    }

    [Fact]
    public void The_player_learns_which_condition_of_defeat_has_come_true()
    {
        using var battle = Begin("""{"provincesIds":[4],"shouldBeOwned":true}""");
        var tracker = battle.Get<IEndGameTracker>();
        var far = new TaskParameters(1, TaskType.CaptureProvinces, NeverLost, "all is lost", []);
        var near =
            new TaskParameters(2, TaskType.CaptureProvinces, """{"provincesIds":[3],"shouldBeOwned":true}""", "the border is held", []);
        tracker.SetGoals(Goals.Create(battle, TaskType.CaptureProvinces, NeverLost),
            Goals.Create(battle, Goals.Group(TaskType.OrTaskGroup, far, near)));
        Assert.Null(tracker.defeatReason);

        battle.EndTurn();

        Assert.Equal("the border is held", tracker.defeatReason);
    }

    /// <summary>A goal that is completed in the turn of the deadline is too late, because defeat comes first.</summary>
    [Theory]
    [InlineData(TaskType.AndTaskGroup, 4, false)]
    [InlineData(TaskType.AndTaskGroup, 3, true)]
    [InlineData(TaskType.OrTaskGroup, 3, false)]
    public void A_goal_is_lost_when_it_takes_longer_than_the_deadline_allows(TaskType type, int turnsLeft, bool isLost)
    {
        using var battle = Begin(NeverLost);
        var tracker = battle.Get<IEndGameTracker>();
        tracker.SetGoals(
            Goals.Create(battle, Goals.Group(type,
                Goals.Leaf(TaskType.CaptureProvinces, """{"provincesIds":[4],"shouldBeOwned":true}""", 1),
                Goals.Leaf(TaskType.OccupyProvinces, """{"provincesIds":[4],"turns":3,"isVictoryConditions":true}""", 2))),
            Goals.Create(battle, Goals.Group(TaskType.OrTaskGroup,
                Goals.Leaf(TaskType.CaptureProvinces, NeverLost, 1),
                Goals.Leaf(TaskType.HoldOut, $$"""{"countryId":2,"turns":{{turnsLeft}}}""", 2))));

        Assert.Equal(isLost, tracker.lostGoalReasonId != null);

        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        for (var turn = 0; turn < turnsLeft; turn++)
            battle.EndTurn();
        Assert.Equal(isLost, !tracker.userWonBattle);
    }

    [Fact]
    public void A_destroyed_player_loses_once()
    {
        using var battle = Begin("""{"provincesIds":[4],"shouldBeOwned":true}""");
        Lose(battle);
        battle.Battle.OccupyProvince(Place.GreenCapital, battle.Blues);
        battle.Battle.OccupyProvince(Place.GreenPort, battle.Blues);
        Assert.Equal(["defeat"], _ends);
    }

    [Fact]
    public void Without_opponents_the_battle_is_won()
    {
        using var battle = Begin("""{"provincesIds":[7],"shouldBeOwned":true}""");
        foreach (var place in (int[])[Place.BlueBorder, Place.BlueCapital, Place.BluePort, Place.GreenCapital, Place.GreenPort])
            battle.Battle.OccupyProvince(place, battle.Reds);
        Assert.Equal(["victory, goes on"], _ends);
    }

    /// <summary>Some older versions stored a number more.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(sizeof(int))]
    public void A_restored_victory_stays_one_and_can_still_be_lost(int extraBytes)
    {
        using var won = Begin("""{"provincesIds":[4],"shouldBeOwned":true}""");
        won.Battle.OccupyProvince(Place.BlueBorder, won.Reds);
        won.EndTurn();
        var state = ((IBattleProgressChunk)won.Get<IEndGameTracker>()).GetInternalProgressChunkState();
        _ends.Clear();

        using var restored = Begin("""{"provincesIds":[4],"shouldBeOwned":true}""");
        ((IBattleProgressChunk)restored.Get<IEndGameTracker>()).RestoreInternalProgressChunkStateFrom([.. state, .. new byte[extraBytes]]);
        Assert.True(restored.Get<IEndGameTracker>().userWonBattle);
        Assert.Empty(_ends);
        Lose(restored);

        Assert.Equal(["victory, closed"], _ends);
    }

    [Fact]
    public void An_end_is_told_though_another_listener_throws()
    {
        using var battle = Begin("""{"provincesIds":[4],"shouldBeOwned":true}""", mayFail: true);
        var tracker = battle.Get<IEndGameTracker>();
        tracker.OnVictory += _ => throw new InvalidOperationException("victory");
        tracker.OnVictory += _ => _ends.Add("heard");

        battle.Battle.OccupyProvince(Place.BlueBorder, battle.Reds);
        battle.EndTurn();

        Assert.Equal(["victory, goes on", "heard"], _ends);
    }

    private static void Lose(SmallBattle battle)
    {
        foreach (var place in (int[])[Place.RedPort, Place.RedCapital, Place.RedBorder, Place.BlueBorder])
            battle.Battle.OccupyProvince(place, battle.Blues);
    }

    private SmallBattle Begin(string victory, string defeat = NeverLost, bool mayFail = false)
    {
        var battle = new SmallBattlePlan { Installers = { new Goals() }, MayFail = mayFail }.Begin();
        var tracker = battle.Get<IEndGameTracker>();
        tracker.SetGoals(Goals.Create(battle, TaskType.CaptureProvinces, victory), Goals.Create(battle, TaskType.CaptureProvinces, defeat));
        tracker.OnVictory += canBeContinued => _ends.Add(canBeContinued ? "victory, goes on" : "victory, closed");
        tracker.OnDefeat += () => _ends.Add("defeat");
        return battle;
    }
}

using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The window is 4 turns; the hegemon may lead by 2, the user may grow by 22 a turn and fall by 14.</summary>
public sealed class ContainmentTests
{
    private const int Acts = 0, Passes = 1;

    private readonly DiplomacyAiFixture _it =
        new("2+7 3+4+5 6; 3-6; 3-2") { RankOf = { [3] = PlayerRankType.Gegemon, [6] = PlayerRankType.SubGegemon } };
    private readonly Stub<IAIToGegemonActions> _moves = new();
    private readonly Stub<IUserControlDynamicRatingSystem> _userWatch = new();

    [Theory]
    [InlineData(false, 160f, 170f, 190f)]
    [InlineData(false, 160f, 165f, 170f, 185f)]
    [InlineData(true, 160f, 165f, 170f, 191f)]
    [InlineData(false, 100f, 185f, 185f, 185f, 190f)]
    [InlineData(true, 200f)]
    public void The_hegemon_is_contained_when_his_lead_reaches_the_limit_now_or_next_turn(bool isContained, params float[] ratings)
    {
        var forecast = BeginForecast();
        Follow(3, ratings[..^1], forecast);
        _it.Lucky.Clear();

        Follow(3, ratings[^1..], forecast);

        Assert.Equal(isContained ? [6, 7] : [], _it.Lucky);
    }

    [Theory]
    [InlineData(false, "left 5")]
    [InlineData(true, "")]
    public void His_strongest_ally_leaves_unless_one_has_just_left(bool hasJustLeft, string outcome)
    {
        _it.RatingOf[5] = 101;
        _moves.With(nameof(IAIToGegemonActions.countryLeftGegemonAlliance), hasJustLeft);

        Follow(3, [200], BeginForecast());

        Assert.Equal(outcome, string.Join(' ', _it.World.Events));
        Assert.NotEmpty(_it.Lucky);
    }

    [Theory]
    [InlineData(6, true)]
    [InlineData(4, false)]
    public void The_forecast_goes_on_after_a_restart_but_begins_anew_with_another_rival(int rival, bool isContained)
    {
        var saved = BeginForecast();
        var restored = BeginForecast();
        Follow(3, [160, 165, 170], saved);
        restored.RestoreInternalProgressChunkStateFrom(saved.GetInternalProgressChunkState());
        _it.RankOf.Remove(6);
        _it.RankOf[rival] = PlayerRankType.SubGegemon;

        Follow(3, [191], restored);

        Assert.Equal(isContained, _it.Lucky.Count > 0);
    }

    [Fact]
    public void A_user_who_is_held_back_already_is_not_contained_as_the_hegemon_too()
    {
        _it.RankOf.Remove(3);
        _it.RankOf[2] = PlayerRankType.Gegemon;
        _userWatch.With(nameof(IUserControlDynamicRatingSystem.systemWasApplied), true);

        Follow(2, [300], BeginForecast());

        Assert.Empty(_it.World.Events);
        Assert.Empty(_it.Lucky);
    }

    [Fact]
    public void A_user_who_grows_too_fast_loses_an_ally_finds_an_enemy_and_is_liked_less_for_that_turn()
    {
        var lowered = new List<bool>();
        _it.Calculator.Do(nameof(IDiplomacyAICalculator.DecreaseSympathyForPlayer), lowered.Add);
        var saved = BeginWatch();
        var watch = BeginWatch();
        Follow(2, [100, 110, 130], saved);
        watch.RestoreInternalProgressChunkStateFrom(saved.GetInternalProgressChunkState());
        _it.Dice.Then(Acts, 0, Acts, 1).Then(1, 0, 0, 1);

        Follow(2, [166, 166], watch);

        Assert.Equal(["left 7", "war 6-2"], _it.World.Events);
        Assert.Equal([3, 6], _it.Lucky);
        Assert.Equal([false, false, false, true, false], lowered);
    }

    [Fact]
    public void No_ally_is_made_to_leave_the_user_when_one_has_just_left_the_hegemon()
    {
        _moves.With(nameof(IAIToGegemonActions.countryLeftGegemonAlliance), true);
        _it.Dice.Then(Passes, 0, 0, 0);

        Follow(2, [100, 100, 100, 200], BeginWatch());

        Assert.Empty(_it.World.Events);
    }

    [Theory]
    [InlineData(58, true)]
    [InlineData(59, false)]
    public void A_user_who_falls_fast_is_helped(float lastRating, bool isHelped)
    {
        Follow(2, [100, 100, 100, lastRating], BeginWatch());

        Assert.Equal(isHelped ? [-1] : [], _it.Lucky);
    }

    private void Follow(int countryId, float[] ratings, IBattleTurnStartAction watch)
    {
        foreach (var rating in ratings)
        {
            _it.RatingOf[countryId] = rating;
            watch.Perform();
        }
    }

    private GegemonGrowthForecastingSystem BeginForecast()
    {
        var measures = new GegemonContainmentSystem(_it.Relations, _it.Calculator.Object, _it.Luck);
        var forecast = new GegemonGrowthForecastingSystem(_moves.Object, measures, _it.Calculator.Object, _userWatch.Object);
        _it.Load(forecast.LoadData);
        return forecast;
    }

    private PlayerDynamicRatingGrowthSystem BeginWatch()
    {
        var measures = new UserContainmentSystem(_it.Dice, _it.Relations, _it.Calculator.Object, _it.Luck);
        var watch = new PlayerDynamicRatingGrowthSystem(_moves.Object, measures, _it.Calculator.Object);
        _it.Load(watch.LoadData);
        return watch;
    }
}

using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class RatingTests
{
    /// <summary>Ratings here are resources alone; the ranks are those of Reds, Blues and Greens.</summary>
    [Theory]
    [InlineData(1000, 600, 400, "Gegemon SubGegemon Common")]
    [InlineData(1000, 600, 470, "Gegemon GreatCountry Common")]
    [InlineData(1000, 800, 100, "GreatCountry SubGegemon Common")]
    [InlineData(800, 1000, 100, "SubGegemon GreatCountry Common")]
    [InlineData(900, 900, 100, "GreatCountry SubGegemon Common")]
    [InlineData(400, 100, 100, "Common Common Common")]
    public void Ranks_follow_the_distance_between_the_ratings(int reds, int blues, int greens, string ranks)
    {
        using var battle = Begin();
        battle.Reds.availableResources = reds;
        battle.Blues.availableResources = blues;
        battle.Greens.availableResources = greens;

        battle.Get<IPlayersRatingCounter>().CalculateRatings();

        var counter = battle.Get<IPlayersRankCounter>();
        Assert.Equal(ranks, string.Join(' ', ((int[])[Nation.Red, Nation.Blue, Nation.Green]).Select(counter.GetRankFor)));
        Assert.Equal(ranks.Contains("SubGegemon", StringComparison.Ordinal), counter.GetSubGegemonId() >= 0);
    }

    [Fact]
    public void Among_equals_the_earlier_player_is_first_and_the_unrated_have_nothing()
    {
        using var battle = Begin();
        var counter = battle.Get<IPlayersRatingCounter>();
        battle.Reds.availableResources = battle.Blues.availableResources = 10;

        Assert.Equal(Nation.Red, counter.GetFirstRatingCountryId());
        Assert.Equal(0, counter.GetRatingFor(Nation.Guerrillas));
        Assert.Equal(PlayerRankType.Common, battle.Get<IPlayersRankCounter>().GetRankFor(Nation.Guerrillas));
    }

    private static SmallBattle Begin()
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/statistics_factors"] = new StatisticsFactorsSettings(0, 1, 0, 0, 0);
        plan.Assets["configs/statistics_ratings"] = new StatisticsRatingsSettings([new("small", 500)]);
        return plan.Begin();
    }
}

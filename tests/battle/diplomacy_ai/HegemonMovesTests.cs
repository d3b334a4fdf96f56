/*
 * Pins down what AIToGegemonActions makes countries do about the hegemon and the second power:
 * leave, attack, ally or join. Each test describes a world as a string, where + joins allies and a
 * pair such as 3-4 after the semicolon is a war, then sets ranks, ratings or sympathies and queues
 * dice through Begin. Perform changes the fixture's world, and the test reads its events,
 * relations or raised offers. Country 2 is the user.
 */
using static MapRoom.Diplomacy.CountriesRelations;

namespace MapRoom.Tests.Battle;

public sealed class HegemonMovesTests
{
    private const int Heads = 1, Tails = 0;

    [Fact]
    public void A_great_ally_leaves_the_hegemon_but_never_the_user_or_a_small_one()
    {
        var it = new DiplomacyAiFixture("3+2+4+5 6 7") { RankOf = { [3] = PlayerRankType.Gegemon, [2] = PlayerRankType.GreatCountry } };
        it.RankOf[5] = PlayerRankType.GreatCountry;
        var moves = Begin(it, Heads, 0, Tails, Tails, Tails);

        moves.Perform();
        Assert.Equal(["left 5"], it.World.Events);
        Assert.True(moves.countryLeftGegemonAlliance);
        // The flag tells only of the latest Perform: with 5 gone, 2 is the user and 4 has no great
        // rank, so nobody leaves and it must fall back to false.
        moves.Perform();

        Assert.False(moves.countryLeftGegemonAlliance);
    }

    [Theory]
    [InlineData(3, 4, 50, Neutral)]
    [InlineData(3, 4, 51, Enemy)]
    [InlineData(2, 4, 51, Enemy)]
    [InlineData(4, 2, 51, Neutral)]
    public void The_second_country_attacks_when_its_side_is_more_than_half_as_strong_again(
        int hegemon, int second, float allyRating, CountriesRelations after)
    {
        var it =
            new DiplomacyAiFixture("2 3 4 5 6 7") { RankOf = { [hegemon] = PlayerRankType.Gegemon, [second] = PlayerRankType.SubGegemon } };
        // The rows fit an unset rating of 100: 4 and 5 together have 150, exactly one and a half
        // times 100 and not enough, while 151 is. In the last row the user is second and must not
        // attack by itself.
        it.RatingOf[5] = allyRating;
        it.World.Change(second, 5, Ally);

        Begin(it, Tails, Tails).Perform();

        Assert.Equal(after, it.World.Between(hegemon, second));
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "joined 7+3")]
    public void The_second_country_allies_with_a_lone_neutral_great_one_but_only_asks_the_user(int drawn, string outcome)
    {
        var it = new DiplomacyAiFixture("2 3 4 5+6 7; 3-4") { RankOf = { [3] = PlayerRankType.SubGegemon } };
        // Of these, 4 is at war with 3 and 5 has an ally, which leaves 2 and 7: draw 0 picks the
        // user, who gets an offer, and draw 1 picks 7, who joins at once.
        foreach (var id in new[] { 2, 4, 5, 7 })
            it.RankOf[id] = PlayerRankType.GreatCountry;
        it.Calculator.Do(nameof(IDiplomacyAICalculator.GetAverageSympathy), (IAlliance _, int _) => 0.1f);
        var moves = Begin(it, drawn, Tails);
        var offers = DiplomacyAiFixture.OffersOf(moves);

        moves.Perform();

        Assert.Equal(outcome, it.World.Events.LastOrDefault(""));
        Assert.Equal(drawn == 0 ? [new DiplomacyAIOffer(Ally, 3, 0)] : [], offers);
    }

    [Fact]
    public void A_great_country_stays_out_of_the_wars_of_those_it_dislikes()
    {
        var it = new DiplomacyAiFixture("2 3 4 5+6 7; 3-4") { RankOf = { [3] = PlayerRankType.SubGegemon } };
        it.RankOf[7] = PlayerRankType.GreatCountry;
        it.Calculator.Do(nameof(IDiplomacyAICalculator.GetAverageSympathy), (IAlliance _, int _) => -0.1f);

        Begin(it, 0, Tails).Perform();

        Assert.Empty(it.World.Events);
    }

    /// <summary>
    /// Equal sympathy goes to the first alliance, and zero is not enough: in the third row 7 stays
    /// alone, as its own leader.
    /// </summary>
    [Theory]
    [InlineData("2 3+4 5+6 7", 0.2f, 0.3f, 5)]
    [InlineData("2 3+4 5+6 7", 0.3f, 0.3f, 3)]
    [InlineData("2 3+4 5+6 7", 0, -1, 7)]
    [InlineData("2 3+4 5+6 7; 5-7", 0.2f, 0.3f, 3)]
    [InlineData("3+4 5+6+2 7", 0.2f, 0.3f, 3)]
    public void A_lone_country_joins_those_who_like_it_best_unless_they_fight_it_or_have_the_user(
        string start, float ofFirst, float ofSecond, int leader)
    {
        var it = new DiplomacyAiFixture(start);
        it.Calculator.Do(nameof(IDiplomacyAICalculator.GetAverageSympathy), (IAlliance side, int _) =>
            side.Contains(3) ? ofFirst : ofSecond);

        Begin(it, Heads, 0).Perform();

        Assert.Equal(leader, it.World.AlliesOf(7).First());
    }

    private static AIToGegemonActions Begin(DiplomacyAiFixture it, params double[] draws) =>
        new(it.Dice.Then(draws), it.Relations, it.Ranks, it.Calculator.Object);
}

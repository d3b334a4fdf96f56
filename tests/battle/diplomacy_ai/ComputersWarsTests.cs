using MapRoom.Tests.Kit;
using static MapRoom.Diplomacy.CountriesRelations;

namespace MapRoom.Tests.Battle;

public sealed class ComputersWarsTests
{
    [Fact]
    public void A_war_is_rolled_every_fifth_turn_with_its_length_and_never_for_the_user()
    {
        var it = new DiplomacyAiFixture("2+3 4+5 6 7") { RollsSucceed = false, Turn = 7 };
        var wars = Begin(it);
        it.World.Change(4, 2, Enemy);

        it.PlayUntil(17, wars);

        Assert.Equal(["5-3 after 5", "4-3 after 5", "5-3 after 10", "4-3 after 10"], it.Rolls);
    }

    [Fact]
    public void Inherited_wars_are_followed_but_not_those_in_truce_or_of_the_destroyed()
    {
        var it = new DiplomacyAiFixture("2 3 4 5 6 7; 3-4; 5-6; 3-7", new TruceParameters(7, 3, 9)) { RollsSucceed = false };
        var wars = Begin(it);
        it.World.Change(3, 5, Ally);
        it.World.Destroy(6);

        it.PlayUntil(6, wars);

        Assert.Equal(["3-4 after 5", "5-4 after 5", "5-7 after 5"], it.Rolls.Order());
    }

    [Fact]
    public void Two_lone_countries_make_a_truce_and_then_peace()
    {
        var it = new DiplomacyAiFixture("2 3 4 5 6 7; 3-4");
        var wars = Begin(it);

        it.PlayUntil(6, it.World.Countdown, wars);
        Assert.Equal(CountriesRelations.Truce, it.World.Between(3, 4));
        it.PlayUntil(30, it.World.Countdown, wars);

        Assert.Equal(Neutral, it.World.Between(3, 4));
        Assert.Equal(["3-4 after 5", "3-4 peace"], it.Rolls);
    }

    [Theory]
    [InlineData("2 3 4+5 6 7; 3-4", true, Neutral)]
    [InlineData("2 3 4+5 6 7; 3-4", false, Enemy)]
    [InlineData("2 3+6 4+5 7; 3-4", true, Enemy)]
    [InlineData("5 3 4+2 6 7; 3-4", true, Enemy)]
    public void Peace_needs_a_lone_country_in_truce_with_all_its_enemies_and_no_user(string start, bool hasOtherTruce,
        CountriesRelations after)
    {
        var it = new DiplomacyAiFixture(start, new TruceParameters(3, 4, 1));
        if (hasOtherTruce)
            it.World.Change(3, it.World.AlliesOf(4).Last(), CountriesRelations.Truce, turns: 9);
        Begin(it);

        it.World.Countdown.Perform();

        Assert.Equal(after, it.World.Between(3, 4));
    }

    [Fact]
    public void A_war_that_the_user_has_ended_gives_no_truce_in_peace()
    {
        var it = new DiplomacyAiFixture("2+3 4 5 6 7; 3-4");
        var wars = Begin(it);
        it.World.Change(2, 4, Neutral);

        it.PlayUntil(20, wars);

        Assert.Equal(Neutral, it.World.Between(3, 4));
        Assert.Single(it.Rolls);
    }

    [Fact]
    public void A_restored_war_keeps_its_beginning_and_its_last_roll()
    {
        var before = new DiplomacyAiFixture("2 3 4 5 6 7; 3-4") { RollsSucceed = false };
        var saved = Begin(before);
        before.PlayUntil(8, saved);
        var it = new DiplomacyAiFixture("2 3 4 5 6 7; 5-6") { RollsSucceed = false, Turn = 8 };
        var wars = Begin(it);

        wars.RestoreInternalProgressChunkStateFrom(saved.GetInternalProgressChunkState());
        it.PlayUntil(14, wars);

        Assert.Equal(["3-4 after 10"], it.Rolls);
    }

    private static WarBetweenAIPlayersController Begin(DiplomacyAiFixture it)
    {
        var wars = new WarBetweenAIPlayersController(
            it.Battle, it.Calculator.Object, new DiplomacyActionsDurationsProvider(it.Dice), it.Relations, it.World.Countdown);
        it.Load(assets => wars.LoadData(assets, new SmallBattleConfig()));
        return wars;
    }
}

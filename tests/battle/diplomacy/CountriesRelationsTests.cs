using MapRoom.Tests.Kit;
using Relation = MapRoom.Diplomacy.CountriesRelations;

namespace MapRoom.Tests.Battle;

public sealed class CountriesRelationsTests
{
    [Fact]
    public void Two_lone_countries_become_an_alliance_that_the_second_one_hosts()
    {
        var fixture = new RelationsFixture();

        fixture.Change(3, 4, Relation.Ally);

        Assert.Equal([4, 3], fixture.AlliesOf(3));
        Assert.Equal(1, fixture.Relations.GetAllianceAt(0).index);
        Assert.Equal(["joins 4+3", "joined 4+3"], fixture.Events);
    }

    [Theory]
    [InlineData(2, 4)]
    [InlineData(4, 2)]
    public void A_lone_country_joins_an_alliance_and_shares_the_wars_of_both(int asking, int asked)
    {
        var fixture = new RelationsFixture("2+3 4 5 6 7;4-5;2-6");

        fixture.Change(asking, asked, Relation.Ally);

        Assert.Equal([2, 3, 4], fixture.AlliesOf(4));
        Assert.Equal((Relation.Enemy, Relation.Enemy), (fixture.Between(3, 5), fixture.Between(4, 6)));
        Assert.Equal(["joins 2+4", "enemy 5 of 4", "joined 2+4"], fixture.Events);
        Assert.Single(fixture.Relations.GetAllianceWith(5).allianceEnemies);
    }

    [Fact]
    public void A_truce_pauses_the_war_of_two_countries_alone()
    {
        var fixture = new RelationsFixture("2+3 4 5 6 7;2-4");

        fixture.Change(2, 4, Relation.Truce, 3);

        Assert.Equal((Relation.Truce, Relation.Enemy), (fixture.Between(2, 4), fixture.Between(3, 4)));
        Assert.Equal(Relation.Enemy, fixture.Relations.GetCountriesAlliancesRelations(2, 4, includeDestroyedCountries: false));
        fixture.Change(4, 2, Relation.Enemy);
        Assert.Equal(Relation.Enemy, fixture.Between(2, 4));
        Assert.Equal(["truce 2-4", "war over 2-4", "truce over 2-4", "betrayal 4-2"], fixture.Events);
    }

    [Fact]
    public void Peace_with_one_ally_is_peace_with_all_and_ends_their_truces()
    {
        var fixture = new RelationsFixture("2+3 4 5 6 7;2-4;4-2", new TruceParameters(2, 4, 5));

        fixture.Change(3, 4, Relation.Neutral);

        Assert.Equal((Relation.Neutral, Relation.Neutral), (fixture.Between(2, 4), fixture.Between(3, 4)));
        Assert.Equal(["truce over 2-4", "war over 3-4"], fixture.Events);
    }

    [Fact]
    public void Who_leaves_an_alliance_takes_its_wars_along()
    {
        var fixture = new RelationsFixture("2+3 4 5 6 7;2-4");

        fixture.Relations.ExitAlliance(2);

        Assert.Equal((Relation.Neutral, Relation.Enemy, Relation.Enemy),
            (fixture.Between(2, 3), fixture.Between(2, 4), fixture.Between(3, 4)));
        Assert.Equal(0, fixture.Relations.alliancesTotal);
        Assert.Equal(-1, fixture.Relations.GetAllianceWith(3).index);
    }

    [Fact]
    public void A_destroyed_country_is_forgotten_by_the_others_but_remembers_them()
    {
        var fixture = new RelationsFixture("2+3+4 5 6 7;2-5", new TruceParameters(3, 5, 9));

        fixture.Destroy(3);
        fixture.Destroy(3);

        Assert.Equal([2, 4], fixture.AlliesOf(2));
        Assert.Equal((Relation.Ally, Relation.None), (fixture.Between(3, 2, evenDestroyed: true), fixture.Between(3, 2)));
        Assert.Equal(Relation.Truce, fixture.Between(5, 3, evenDestroyed: true));
        Assert.Equal(["truce over 3-5", "destroyed 3"], fixture.Events);
    }

    [Fact]
    public void A_pending_war_of_the_user_hides_what_lies_below()
    {
        var fixture = new RelationsFixture("2+3 4 5 6 7;2-4");

        fixture.Relations.AddUserPendingEnemy(4);

        Assert.Equal((Relation.WaitingNeutral, Relation.WaitingNeutral, Relation.Enemy),
            (fixture.Between(2, 4), fixture.Between(4, 2), fixture.Between(3, 4)));
    }

    [Theory]
    [InlineData(2, 3, Relation.Enemy)] // allies
    [InlineData(2, 6, Relation.Enemy)] // at war already
    [InlineData(2, 4, Relation.Ally)] // two alliances
    [InlineData(7, 6, Relation.Truce)] // in truce already
    [InlineData(3, 6, Relation.Ally)] // enemies
    public void What_would_break_the_relations_is_ignored(int country1, int country2, CountriesRelations relations)
    {
        var fixture = new RelationsFixture("2+3 4+5 6 7;2-6;6-7", new TruceParameters(6, 7, 4));
        var before = fixture.Relations.GetInternalProgressChunkState();

        fixture.Change(country1, country2, relations);
        fixture.Relations.ExitAlliance(7);

        Assert.Empty(fixture.Events);
        Assert.Equal(before, fixture.Relations.GetInternalProgressChunkState());
    }

    [Fact]
    public void Without_diplomacy_nothing_changes()
    {
        var fixture = new RelationsFixture(new SmallBattleConfig { isDiplomacyActive = false }, RelationsFixture.Read("2+3 4 5 6 7"));

        fixture.Change(2, 4, Relation.Enemy);
        fixture.Relations.ExitAlliance(3);

        Assert.Equal((Relation.Neutral, Relation.Ally), (fixture.Between(2, 4), fixture.Between(2, 3)));
    }

    [Fact]
    public void A_saved_battle_gives_back_alliances_wars_truces_and_the_dead()
    {
        const string start = "2+3 4+5 6 7;2-4;6-7";
        var saved = new RelationsFixture(start, new TruceParameters(2, 5, 3));
        saved.Relations.ExitAlliance(3);
        saved.Change(3, 6, Relation.Ally);
        saved.Destroy(7);
        var state = saved.Relations.GetInternalProgressChunkState();
        var restored = new RelationsFixture(start, new TruceParameters(6, 7, 1));

        restored.Relations.RestoreInternalProgressChunkStateFrom(state);

        Assert.Equal(state, restored.Relations.GetInternalProgressChunkState());
        Assert.Equal(["truce 2-5", "war over 2-5", "destroyed 7"], restored.Events);
        Assert.Equal((Relation.Ally, Relation.Enemy, Relation.Truce, Relation.None),
            (restored.Between(3, 6), restored.Between(6, 5), restored.Between(5, 2), restored.Between(6, 7)));
    }

    [Fact]
    public void A_restore_does_not_set_the_dead_at_war_with_the_later_allies_of_their_enemy()
    {
        const string start = "2 3 4 5 6 7;3-4";
        var saved = new RelationsFixture(start);
        saved.Destroy(3);
        saved.Change(4, 2, Relation.Ally);
        var state = saved.Relations.GetInternalProgressChunkState();
        var restored = new RelationsFixture(start);

        restored.Relations.RestoreInternalProgressChunkStateFrom(state);

        Assert.Equal(Relation.Neutral, restored.Between(3, 2, evenDestroyed: true));
        Assert.Equal(state, restored.Relations.GetInternalProgressChunkState());
    }

    [Fact]
    public void Truces_run_out_the_latest_first_and_the_war_goes_on()
    {
        var fixture = new RelationsFixture("2 3 4 5 6 7;2-3;2-4;2-5",
            new TruceParameters(2, 3, 2), new TruceParameters(2, 4, 2), new TruceParameters(2, 5, 3));

        fixture.Countdown.Perform();
        Assert.Empty(fixture.Events);
        fixture.Countdown.Perform();

        Assert.Equal(["truce over 2-4", "expired 2-4", "truce over 2-3", "expired 2-3"], fixture.Events);
        Assert.Equal((Relation.Enemy, Relation.Truce), (fixture.Between(2, 3), fixture.Between(2, 5)));
    }

    [Fact]
    public void Truces_and_wars_end_though_listeners_throw()
    {
        using var errors = new LoggedErrors();
        var fixture = new RelationsFixture("2 3 4 5 6 7;2-3;2-4", new TruceParameters(2, 3, 1), new TruceParameters(2, 4, 9));
        fixture.Relations.OnTruceFinished += _ => throw new InvalidOperationException("truce");
        fixture.Relations.OnAnyRelationChanged += () => throw new InvalidOperationException("relation");

        fixture.Countdown.Perform();
        fixture.Change(2, 4, Relation.Neutral);

        Assert.Equal((Relation.Enemy, Relation.Neutral), (fixture.Between(2, 3), fixture.Between(2, 4)));
        Assert.Equal(["truce over 2-3", "expired 2-3", "truce over 2-4", "war over 2-4"], fixture.Events);
        Assert.NotEmpty(errors.All);
    }

    [Fact]
    public void Peace_made_when_a_truce_expires_ends_others_without_counting_them()
    {
        var fixture = new RelationsFixture("2+3 4+5 6 7;2-4", new TruceParameters(2, 4, 1), new TruceParameters(3, 5, 1));
        fixture.Countdown.OnTruceExpired += (country1, country2) => fixture.Change(country1, country2, Relation.Neutral);

        fixture.Countdown.Perform();

        Assert.Equal(["truce over 3-5", "expired 3-5", "truce over 2-4", "war over 3-5"], fixture.Events);
    }
}

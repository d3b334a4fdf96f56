/*
 * Tests DiplomacyEventsController, which rolls for scripted changes of relations within a span of
 * turns. Begin loads the events as the Small scenario and returns the controller, and PlayUntil
 * advances the fixture's turns with it while queued dice decide the tries. Results show in the
 * fixture's relations, its list of events and the offers raised.
 */
using MapRoom.Tests.Kit;
using static MapRoom.Diplomacy.CountriesRelations;

namespace MapRoom.Tests.Battle;

public sealed class ScriptedHistoryTests
{
    /// <summary>
    /// An event of probability 0.5 happens on a roll of 0.5 and fails on 0.51, so the bound is
    /// inclusive.
    /// </summary>
    private const double Happens = 0.5, Fails = 0.51;

    [Theory]
    [InlineData(Happens, Enemy)]
    [InlineData(Fails, Neutral)]
    public void An_event_is_tried_from_its_first_turn_to_its_last(double lastRoll, CountriesRelations after)
    {
        var it = new DiplomacyAiFixture("2 3 4 5 6 7");
        // Turns 3, 4 and 5 use the first three rolls. The fourth would start the war if the event
        // were tried outside that span.
        it.Dice.Then(Fails, Fails, lastRoll, Happens);

        it.PlayUntil(9, Begin(it, Event(1, 3, 4, Enemy)));

        Assert.Equal(after, it.World.Between(3, 4));
    }

    [Theory]
    [InlineData("2 3+5 4 6 7", 3, 4, Ally, Ally)]
    [InlineData("2 3+5 4+6 7", 3, 4, Ally, Neutral)]
    [InlineData("2 3 4 5 6 7; 3-4", 3, 4, Ally, Enemy)]
    [InlineData("2 3+4 5 6 7", 3, 4, Enemy, Ally)]
    [InlineData("2 3 4 5 6 7", 3, 2, Enemy, Enemy)]
    [InlineData("2 3 4 5 6 7", 2, 3, Enemy, Neutral)]
    public void Only_what_the_relations_allow_happens_and_never_a_war_in_the_users_name(
        string start, int from, int to, CountriesRelations scripted, CountriesRelations after)
    {
        var it = new DiplomacyAiFixture(start);

        it.PlayUntil(9, Begin(it, Event(1, from, to, scripted) with { probability = 1 }));

        Assert.Equal(after, it.World.Between(from, to));
    }

    [Theory]
    [InlineData(2, 3)]
    [InlineData(3, 2)]
    public void An_alliance_with_the_user_is_offered_once(int from, int to)
    {
        var it = new DiplomacyAiFixture("2 3 4 5 6 7");
        // With probability 1 the event would succeed on each of turns 3 to 5, so a single offer
        // shows that it is spent.
        var history = Begin(it, Event(1, from, to, Ally) with { probability = 1 });
        var offers = DiplomacyAiFixture.OffersOf(history);

        it.PlayUntil(9, history);

        Assert.Equal([new DiplomacyAIOffer(Ally, 3, 0)], offers);
        Assert.Empty(it.World.Events);
    }

    [Fact]
    public void After_a_restart_the_newest_events_are_still_tried_first_and_a_past_one_never_again()
    {
        DiplomacyEvent[] events =
            [Event(1, 3, 4, Enemy) with { minTurn = 4 }, Event(2, 3, 5, Enemy), Event(3, 3, 6, Enemy), Event(4, 3, 7, Enemy)];
        var before = new DiplomacyAiFixture("2 3 4 5 6 7");
        // Turn 3 rolls for events 2, 3 and 4, and only 3 happens. Turn 4 brings in event 1 and
        // rolls for 1, 2 and 4, which all fail.
        before.Dice.Then(Fails, Happens, Fails, Fails, Fails, Fails);
        var saved = Begin(before, events);
        before.PlayUntil(4, saved);
        var it = new DiplomacyAiFixture("2 3 4 5 6 7") { Turn = 4 };
        var history = Begin(it, events);
        // The new world has no war 3-6, and one lucky roll is left over, so only the restored
        // progress keeps event 3 from happening again.
        it.Dice.Then(Happens, Happens, Happens, Happens);

        history.RestoreInternalProgressChunkStateFrom(saved.GetInternalProgressChunkState());
        it.PlayUntil(5, history);

        Assert.Equal(["war 3-4", "war 3-5", "war 3-7"], it.World.Events);
    }

    private static DiplomacyEvent Event(int id, int from, int to, CountriesRelations relation) =>
        new(id, from, to, relation, probability: 0.5f, minTurn: 3, maxTurn: 5);

    private static DiplomacyEventsController Begin(DiplomacyAiFixture it, params DiplomacyEvent[] events)
    {
        // The event of the other scenario would use up rolls or add a war 6-7 if it were loaded
        // too.
        it.Assets["configs/diplomacy_events"] = new DiplomacyEventsConfig([new("Other", [Event(1, 6, 7, Enemy)]), new("Small", events)]);
        var history = new DiplomacyEventsController(it.Dice, it.Battle, it.Relations);
        it.Load(assets => history.LoadData(assets, new SmallBattleConfig()));
        return history;
    }
}

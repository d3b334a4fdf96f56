using MapRoom.Tests.Kit;
using static MapRoom.Tests.Battle.TestEvents;

namespace MapRoom.Tests.Battle;

/// <summary>In the small battle the trigger fires in every turn unless a test sets other chances.</summary>
public sealed class EventTriggerTests
{
    [Theory]
    [InlineData(0, false, "start middle end - -")]
    [InlineData(1, false, "start - - - -")]
    [InlineData(0, true, "start middle end start middle")]
    [InlineData(1, true, "start start start start start")]
    public void A_chain_follows_the_choices_across_restarts_and_begins_anew_only_if_it_is_repeatable(
        int option, bool isRepeatable, string expected)
    {
        using var battle = new RestartedBattle(() => Plan(
            (Choice("start"), Start(1, next: 2) with { isRepeatable = isRepeatable }), (Event("middle"), Step(2, next: 3)),
            (Choice("end"), Step(3))));
        var met = new List<string>();

        for (var turn = 0; turn < 5; turn++)
        {
            battle.Now.EndTurn();
            battle.Restart();
            if (battle.Now.Get<IEventsWithOptionsQueue>().eventsCount > 0)
                battle.Now.Choose(option);
            met.Add(EventOfThisTurn(battle.Now));
        }

        Assert.Equal(expected, string.Join(' ', met));
    }

    [Fact]
    public void A_step_that_cannot_happen_is_passed_over_and_as_the_last_one_it_ends_the_chain()
    {
        using var battle = Plan(
            (Event("start"), Start(1, next: 2)), (Impossible("lost"), Step(2, next: 3)), (Event("late"), Step(3, next: 4)),
            (Impossible("last"), Step(4))).Begin();

        Assert.Equal("start - late - - -", Play(battle, turns: 6));
    }

    [Theory]
    [InlineData(0.5, "often")]
    [InlineData(1.5, "seldom")]
    [InlineData(4, "often")]
    public void The_group_is_drawn_by_its_weight(double draw, string expected)
    {
        var plan = Plan((Event("often"), Start(1)), (Event("seldom"), Start(2) with { group = EventGroup.Seldom }));
        using var battle = plan.Begin();

        plan.Dice.Then(0, draw);

        Assert.Equal(expected, Play(battle, turns: 1));
    }

    [Fact]
    public void A_firing_tries_other_events_but_none_of_a_group_without_weight()
    {
        using var battle = Plan(
            (Impossible("a"), Start(1)), (Impossible("b"), Start(2)), (Impossible("c"), Start(3)), (Event("d"), Start(4)),
            (Event("e"), Start(5) with { group = EventGroup.HardlyEver })).Begin();

        Assert.Equal("d - -", Play(battle, turns: 3));
    }

    [Fact]
    public void The_chance_grows_with_each_miss_outlives_a_restart_and_falls_back_after_a_hit()
    {
        var dice = new ScriptedRandom();
        using var battle = new RestartedBattle(() =>
        {
            var plan = Plan(dice, (Event("it"), Start(1) with { isRepeatable = true }));
            plan.Assets["configs/events_chances"] = new ScenariosProbabilityConfig([new("Small", startChance: 0.2f, chanceStep: 0.1f)]);
            return plan;
        });
        var met = new List<string>();

        for (var turn = 0; turn < 6; turn++)
        {
            dice.Then(0.35);
            met.Add(Play(battle.Now, turns: 1));
            battle.Restart();
        }

        Assert.Equal("- - it - - it", string.Join(' ', met));
    }

    [Fact]
    public void An_event_comes_once_more_some_turns_after_its_effects_have_ended()
    {
        var it = Event("it", Effect("resources_income", """{"percent":10}""", duration: 1)) with { minRepeat = 2, maxRepeat = 2 };
        using var battle = new RestartedBattle(() => new SmallBattlePlan().With(it));
        battle.Now.Befall("it");

        var before = Play(battle.Now, turns: 1);
        battle.Restart();

        Assert.Equal("- - it - - - -", $"{before} {Play(battle.Now, turns: 6)}");
    }

    [Fact]
    public void Good_luck_is_one_of_the_positive_events_and_only_the_user_hears_of_his()
    {
        var gain = Choice("gain") with { effectsForOption1 = [Effect("add_resources", """{"min":5,"max":5}""")] };
        using var battle = Plan((Impossible("none"), Step(1) with { isPositive = true }), (gain, Step(2) with { isPositive = true }),
            (Event("neutral"), Step(3))).Begin();
        var choices = battle.Get<IEventsWithOptionsQueue>();

        battle.Get<IPositiveEventsRepository>().TryActivateRandomPositiveEvent(Nation.Green);
        Assert.Equal((5, 0, 0), (battle.Greens.availableResources, choices.eventsCount, battle.News().Count));

        battle.Get<IPositiveEventsRepository>().TryActivateRandomPositiveEvent(User);
        Assert.Equal("gain", choices.GetEventAt(0).id);
    }

    private static EventInChainParameters Step(int index, int next = None) =>
        new(index, id: "", EventGroup.Often, isStartEvent: false, isRepeatable: false, isPositive: false, [next, None]);

    private static EventInChainParameters Start(int index, int next = None) => Step(index, next) with { isStartEvent = true };

    private static SmallBattlePlan Plan(params (EventParameters, EventInChainParameters)[] events) => Plan(new ScriptedRandom(), events);

    private static SmallBattlePlan Plan(ScriptedRandom dice, params (EventParameters Event, EventInChainParameters Place)[] events)
    {
        var plan = new SmallBattlePlan { Dice = dice }.With([.. events.Select(it => it.Event)]);
        plan.Assets["configs/events_chains"] = new EventsChainsConfig(
            [new("Small", Nation.Red, [.. events.Select(it => it.Place with { id = it.Event.id })])]);
        plan.Assets["configs/events_groups"] = new EventsGroupsConfig(
            [new("Small", Nation.Red, [new(EventGroup.Often, weight: 1), new(EventGroup.Seldom, weight: 3)])]);
        return plan;
    }

    private static string Play(SmallBattle battle, int turns) => string.Join(' ', Enumerable.Range(0, turns).Select(_ =>
    {
        battle.EndTurn();
        return EventOfThisTurn(battle);
    }));

    private static string EventOfThisTurn(SmallBattle battle) =>
        battle.News().SingleOrDefault(news => news.notificationTurnNumber == battle.Battle.turnNumber)?.headerId ?? "-";
}

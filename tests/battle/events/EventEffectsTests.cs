using MapRoom.Tests.Kit;
using static MapRoom.Tests.Battle.TestEvents;

namespace MapRoom.Tests.Battle;

public sealed class EventEffectsTests
{
    private const int Income = 30;

    /// <summary>Each kind with its parameters, the number that it changes, and that number without and with it.</summary>
    private static readonly Dictionary<string, (string Parameters, Func<SmallBattle, float> Read, float Without, float With)> Kinds = new()
    {
        ["add_resources"] = ("""{"min":70,"max":70}""", it => it.Reds.availableResources - (Income * TurnsPassed(it)), 0, 70),
        ["add_readiness"] = ("""{"amount":-4.5}""", it => it.Reds.readiness, 90, 85.5f),
        ["add_diplomacy_points"] = ("""{"amount":-20}""", it => Points(it) - (SmallDiplomacy.PointsPerTurn * TurnsPassed(it)), 30, 10),
        ["guerrilla_uprising"] =
            ("""[{"type":0,"amount":2}]""", it => it.Get<IGuerrillaUpsiringCommandApplicator>().pendingProvinces.Count, 0, 1),
        ["resources_income"] = ("""{"percent":20}""", it => IncomeOf(it, Nation.Red), Income, 36),
        ["resources_gift"] = ("""{"percent":15}""", it => IncomeOf(it, Nation.Red), Income, 35),
        ["readiness_action"] =
            ("""{"min":-25,"max":-25,"action":2}""", it => Loss(it, Nation.Red, Nation.Blue) - Loss(it, Nation.Blue, Nation.Red), 0, -2),
        ["readiness_action_from"] = ("""{"min":50,"max":50,"action":"LostProvince"}""",
            it => Loss(it, Nation.Blue, Nation.Red) - Loss(it, Nation.Red, Nation.Blue), 0, 4),
        ["research_price_change"] =
            ("""{"percent":-25}""", it => Science(it).GetTechnologyResearchPrice(ScienceTreeType.Fleet, 100), 100, 75),
        ["research_time_change"] =
            ("""{"percent":2,"tree":[0,4]}""", it => Turns(it, ScienceTreeType.Artillery) + Turns(it, ScienceTreeType.Fleet), 10, 12),
        ["block_reinforcements"] = ("""{"reinforcements_type":0}""", it => Offers(it).Sum(offer => offer.blockedCount), 0, 3),
        ["reinforcements_hire_price"] =
            ("""{"troops_types":[3],"min":-30,"max":-30}""", it => Offers(it).Sum(offer => offer.hirePrice), 400, 340),
        ["reinforcements_cooldown"] = ("""{"amount":1,"min":2,"max":2}""", it => Offers(it).Sum(offer => Cooldown(it, offer)), 12, 14),
    };

    public static TheoryData<string> AllKinds => [.. EventEffectKind.All.Keys];

    [Theory]
    [MemberData(nameof(AllKinds))]
    public void An_effect_takes_hold_when_told_and_leaves_the_old_numbers_with_or_without_restarts(string type)
    {
        var (parameters, read, without, with) = Kinds[type];
        var border = NoProvinces with { specificProvincesIds = [Place.RedBorder] };
        var effect = Effect(type, parameters, delay: 2, duration: 2) with { provincesParameters = border };
        var afterwards = EventEffectKind.All[type].isDisposable ? with : without;
        foreach (var restarts in new[] { false, true })
        {
            using var battle = new RestartedBattle(() => Plan(Event("it", effect)));
            battle.Now.Befall("it");
            var seen = new List<float>();
            for (var turn = 0; turn < 6; turn++, battle.Now.EndTurn())
            {
                if (restarts)
                    battle.Restart();
                seen.Add(MathF.Round(read(battle.Now), 2));
            }
            Assert.Equal([without, without, with, with, afterwards, afterwards], seen);
        }
    }

    [Fact]
    public void A_waiting_choice_keeps_what_was_drawn_for_it()
    {
        var choice = Choice("it",
            Effect("add_resources", """{"min":1,"max":100000}""") with { effectLoc = "[amount]" },
            Effect("block_reinforcements", """{"amount":1}""", duration: 3));
        var seed = 0;
        using var restarted = new RestartedBattle(() => Plan(new ScriptedRandom(++seed), choice));
        using var unbroken = Plan(new ScriptedRandom(seed: 1), choice).Begin();
        restarted.Now.Befall("it");
        unbroken.Befall("it");

        restarted.Restart();

        Assert.Equal(unbroken.Choose(1), restarted.Now.Choose(1));
        Assert.Equal(Offers(unbroken).Select(offer => offer.blockedCount), Offers(restarted.Now).Select(offer => offer.blockedCount));
        Assert.Equal(0, restarted.Now.Get<IEventsWithOptionsQueue>().eventsCount);
    }

    [Fact]
    public void Mutual_gifts_end_and_an_offer_blocked_twice_waits_for_both_ends()
    {
        var gift = Effect("resources_gift", """{"percent":10}""", duration: 1);
        using var battle = Plan(Event("it", gift, gift with { isSubject1Basic = false },
            Effect("block_reinforcements", "{}", duration: 1), Effect("block_reinforcements", "{}", duration: 2))).Begin();

        battle.Befall("it");

        Assert.Equal((34, 34), (IncomeOf(battle, Nation.Red), IncomeOf(battle, Nation.Blue)));
        battle.EndTurn();
        Assert.All(Offers(battle), offer => Assert.Equal(1, offer.blockedCount));
    }

    [Fact]
    public void The_user_reads_the_result_and_is_told_when_a_delayed_effect_begins_while_a_computer_player_is_silent()
    {
        var loss =
            Effect("add_resources", """{"min":-50,"max":-50}""") with { effectLoc = "[basic_subject] loses [amount][secondary_subject]" };
        var slump =
            Effect("resources_income", """{"percent":-12.25}""", delay: 1, duration: 1) with { effectLoc = "[basic_subject]: [percent]" };
        using var battle = Plan(Event("it", loss, slump) with { isImportant = true }).Begin();
        battle.Reds.availableResources = 20;
        battle.Blues.availableResources = 80;

        battle.Befall("it");
        battle.Befall("it", Nation.Blue);

        Assert.Equal((0, 30), (battle.Reds.availableResources, battle.Blues.availableResources));
        battle.EndTurn();
        const string us = EventSubject.OurNameTerm;
        var slumpText = $"{us}: {12.2f.ToText(new KeysAsTexts())} events/ID_EFFECT_ONE_TURN_DURATION.";
        Assert.Equal(
        [
            ($"result 0<br><br>{us} loses 50. events/ID_EFFECT_WITH_DELAY {slumpText}", "event_without_choice"),
            (slumpText, ""),
        ], battle.News().Select(news => (news.description, news.soundName)));
    }

    [Fact]
    public void An_event_does_not_come_when_either_option_has_nothing_to_act_on()
    {
        using var battle = Plan(Choice("it", Effect("block_reinforcements", """{"troops_types":[7]}""", duration: 1))).Begin();

        Assert.False(battle.Befall("it"));
        Assert.Equal(0, battle.Get<IEventsWithOptionsQueue>().eventsCount);
    }

    [Theory]
    [InlineData("add_luck", "{}", "Unknown type of the event effect: add_luck")]
    [InlineData("add_readiness", """{"amout":1}""", "amout")]
    public void Wrong_content_costs_only_its_event(string type, string parameters, string error)
    {
        using var battle = new SmallBattlePlan { MayFail = true }.With(Event("it", Effect(type, parameters))).Begin();

        Assert.False(battle.Befall("it"));
        Assert.Contains(error, Assert.Single(battle.Errors), StringComparison.Ordinal);
    }

    private static SmallBattlePlan Plan(EventParameters it) => Plan(new ScriptedRandom(), it);

    private static SmallBattlePlan Plan(ScriptedRandom dice, EventParameters it)
    {
        var plan = new SmallBattlePlan { Dice = dice }.With(it);
        ReinforcementsSettings[] offers =
        [
            new("men", ReinforcementsType.LandTroops, TroopsUnitType.Infantry, unitsAmount: 1, hirePrice: 100),
            new("tank", ReinforcementsType.LandTroops, TroopsUnitType.Tanks, unitsAmount: 1, hirePrice: 100),
            new("tanks", ReinforcementsType.LandTroops, TroopsUnitType.Tanks, unitsAmount: 2, hirePrice: 100),
            new("ship", ReinforcementsType.NavyTroops, TroopsUnitType.Cruiser, unitsAmount: 1, hirePrice: 100),
        ];
        plan.Assets["configs/reinforcements"] = new ReinforcementsParameters(
            offers, [new("small", Nation.Red, [.. offers.Select(offer => offer.reinforcementsId)])]);
        plan.Assets["configs/diplomacy_points"] = new DiplomacyPointsConfig(
            [new("Small", Nation.Red, new(SmallDiplomacy.StartPoints, 1000, SmallDiplomacy.PointsPerTurn))]);
        return plan;
    }

    private static int TurnsPassed(SmallBattle battle) => battle.Battle.turnNumber - 1;

    private static int Points(SmallBattle battle) => battle.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints;

    private static int IncomeOf(SmallBattle battle, int country) =>
        battle.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(battle.PlayerOf(country));

    private static float Loss(SmallBattle battle, int loser, int winner) =>
        -battle.Get<IFatigueFactorsRepository>().GetReadinessChangeFor(ReadinessChangeAction.LostProvince, loser, winner, baseFactor: 10);

    private static IScienceBonusesProvider Science(SmallBattle battle) =>
        battle.Get<IScienceBonusesRepository>().GetProviderForCountry(Nation.Red)!;

    private static int Turns(SmallBattle battle, ScienceTreeType tree) => Science(battle).GetTechnologyResearchTime(tree, duration: 5);

    private static IReadOnlyList<IReinforcements> Offers(SmallBattle battle) =>
        battle.Get<IReinforcementsRepository>().GetReinforcementsFor(Nation.Red)!;

    private static int Cooldown(SmallBattle battle, IReinforcements offer) => battle.Get<IEconomyBonusesRepository>()
        .GetProviderForCountry(Nation.Red)!.GetHireReinforcementsCooldown(offer.id, offer.unitsType, baseCooldown: 3);
}

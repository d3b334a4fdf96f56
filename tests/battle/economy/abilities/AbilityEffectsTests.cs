/*
 * Measures passive abilities by starting small battles with an ability and reading a number from
 * them. Plan builds the common setting, WithAbility hands the ability to a country, and Effects
 * pairs each type with its parameters, a measure and two expected values. The short helpers at the
 * end are the parts of those measures: some read a value, others change the battle and return it,
 * so that they can be nested. The remaining tests cover conditions of state and combat, the choice
 * of abilities and one rule of the Europe battle.
 */
using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.SmallScience;

namespace MapRoom.Tests.Battle;

/// <summary>Every kind of effect is given to the Reds, who are at war with the Blues, and compared with a battle without it.</summary>
public sealed class AbilityEffectsTests
{
    private const string Offer = "infantry", Foot = "'unit_type':['Infantry']", Trees = "'science_tree':['Economy']";

    /// <summary>
    /// Without is the result when the Greens own the ability, With when the Reds do. The numbers
    /// rest on the plan's base values: accepting peace takes 30 points to 25, and a cashback of 60
    /// percent returns 3 of the 5; a lost province costs 0.8 readiness, which a factor of 0.25 cuts
    /// to 0.2; three turns of 5 points lead from 30 to 45, but the limit of 40 holds unless points
    /// are unlimited. Changing Plan can shift these results.
    /// </summary>
    private static readonly Dictionary<string, (string Parameters, Func<SmallBattle, float> Measure, float Without, float With)>
        Effects = new()
        {
            ["additional_science_points"] = ("'amount':2", it => Science(it).canStartTechnologiesAmount, 1, 3),
            ["additional_start_diplomacy_points"] = ("'amount':4", it => Points(it).currentDiplomacyPoints, 30, 34),
            ["captured_province_reward"] = ("'amount':50", it => Gain(it, () => Attack(it, Place.BlueBorder)), 0, 50),
            ["completed_tech_auto_research"] =
                ($"{Trees},'amount':100", it => Research(it).Researched(ScienceTreeType.Economy).Count(), 1, 2),
            ["completed_tech_reward"] = ($"{Trees},'amount':30", it => Gain(it, () => Research(it)), 0, 30),
            ["damage_modifier"] = ("'commands':['Attack'],'branch':['Land'],'is_owner_bonus':true,'amount':25", AttackersDamage, 0, 0.25f),
            ["decrease_science_technology_research_time"] = ("'state':'War','amount':1", it => FirstTechnology(it).duration, 3, 2),
            ["diplomacy_action_cashback"] = ("'type':'Success','amount':60", it => Points(AcceptPeace(it)).currentDiplomacyPoints, 25, 28),
            ["diplomacy_action_readiness_reward"] = ("'amount':2", it => AcceptPeace(it).Reds.readiness, 90, 92),
            ["diplomacy_actions_discount"] =
            ("'state':'Always','amount':50", it => Points(it).GetPriceFor(DiplomacyAction.OfferAlliance), 6, 3),
            ["diplomacy_points_income"] = ("'amount':2", it => Points(Pass(it)).currentDiplomacyPoints, 35, 37),
            ["fatigue_resistance"] = ("", it => Exhaust(it).Reds.provincesTotal, 0, 3),
            ["first_research_science_level"] = ("'science_tree':'Economy'", SlotsGainedByResearch, 0, 1),
            ["free_reinforcement_after_war"] =
                ($"'reinforcement_id':'{Offer}','amount':1", it => Price(it) + Price(FightGreens(it)), 200, 100),
            ["free_reinforcement_at_start"] = ($"'reinforcement_id':'{Offer}','amount':1", Price, 100, 0),
            ["from_readiness_bonus"] =
            ("'readiness_action':['LostProvince'],'amount':50", it => Loss(it, Nation.Blue, Nation.Red), -0.8f, -1.2f),
            ["global_fatigue_factor"] =
            ("'readiness_action':'LostProvince','factor':0.25", it => Loss(it, Nation.Red, Nation.Blue), -0.8f, -0.2f),
            ["increase_diplomacy_actions_success"] = ("'diplomacy_action':['OfferTruce'],'amount':10", TruceChance, 0.5f, 0.6f),
            ["increase_dissolution_divisions_resources"] =
            ("'amount':20", it => Economy(it).GetResourcesForDissolution(50, TroopsBranch.Air), 50, 60),
            ["increase_resources_income_exact"] = ("'state':'NoAllies','amount':4,'modifier':'CountriesInWar'", Income, 30, 38),
            ["increase_resources_income_percent"] = ("'state':'War','min':10,'max':10", Income, 30, 33),
            ["increase_resources_income_provinces"] =
            ("'provinces':[2,4],'amount':5", it => Income(it) + Income(Attack(it, Place.BlueBorder)), 70, 75),
            ["max_diplomacy_points"] = ("'amount':10", it => Points(it).maxDiplomacyPoints, 40, 50),
            ["minimum_resources_income"] = ("'amount':45", Income, 30, 45),
            ["reinforcements_cooldown_decrease"] =
            ("'state':3,'amount':2", it => Economy(it).GetHireReinforcementsCooldown(Offer, default, 6), 6, 4),
            ["reinforcements_discount"] = ($"'state':'War',{Foot},'amount':25", Price, 100, 75),
            ["science_technology_discount"] = ($"'state':'War',{Trees},'amount':30", it => FirstTechnology(it).price, 100, 70),
            ["spawn_reinforcements_everywhere"] = ("'unit_type':'Infantry'", CountBases, 1, 3),
            ["spawn_volunteers_enemy_defeat"] = ("'amount':2,'unit_type':'Tanks'", it => TanksAfterTurn(DestroyBlues(it)), 0, 2),
            ["spawn_volunteers_great_defeat"] = ("'amount':3,'unit_type':'Tanks'", it => TanksAfterTurn(LoseGreatBattle(it)), 0, 3),
            ["start_tech_cashback"] = ($"{Trees},'min':15,'max':16", it => Gain(it, () => Research(it)), 0, 15),
            ["to_readiness_bonus"] =
            ("'readiness_action':['LostProvince'],'amount':-25", it => Loss(it, Nation.Red, Nation.Blue), -0.8f, -0.6f),
            ["unit_parameters_modifier"] = (Modifier("Attack", isAlone: false),
            it => SoftAttack(it, attacks: true, armed: false, alone: false), 20, 23),
            ["units_regeneration_bonus"] =
            ("'amount':3,'unit_type':'Tanks'", it => Units(it).GetUnitRegeneration(TroopsUnitType.Tanks, 10), 10, 13),
            ["unlimited_diplomacy_points"] = ("", it => Points(Pass(Pass(Pass(it)))).currentDiplomacyPoints, 40, 45),
        };

    /// <summary>
    /// The names come from the registered effects, so a new effect without a row in Effects fails
    /// with a missing key.
    /// </summary>
    public static TheoryData<string> AllEffects => [.. PassiveAbilityEffects.ByName.Keys];

    [Theory]
    [MemberData(nameof(AllEffects))]
    public void An_effect_does_what_its_name_says_and_only_for_its_owner(string type)
    {
        var (parameters, measure, without, with) = Effects[type];
        // The measure may conquer or research, so this battle is disposed and the second
        // measurement starts from a fresh one.
        using (var owned = Plan().WithAbility(type, parameters).Begin())
            Assert.Equal(with, measure(owned), tolerance: 0.001f);
        using var foreign = Plan().WithAbility(type, parameters, Nation.Green).Begin();
        Assert.Equal(without, measure(foreign), tolerance: 0.001f);
    }

    /// <summary>
    /// An alliance counts as peace, and NoAllies holds in war and in peace alike. The base income
    /// is 100, so 105 means that the bonus applies.
    /// </summary>
    [Theory]
    [InlineData("Peace", 105, 100, 105)]
    [InlineData("War", 100, 105, 100)]
    [InlineData("NoAllies", 105, 105, 100)]
    [InlineData("Always", 105, 105, 105)]
    public void A_bonus_follows_the_state_of_its_country(string state, int inPeace, int atWar, int allied)
    {
        using var battle = Plan().AtPeace().WithAbility("increase_resources_income_exact", $"'state':'{state}','amount':5").Begin();
        int IncomeWhen(CountriesRelations relations)
        {
            battle.Get<ICountriesRelationsProvider>().ChangeRelations(Nation.Red, Nation.Green, relations, turns: 0);
            return Economy(battle).GetResourcesIncome(100);
        }

        // The tuple is evaluated from left to right, so the one battle goes from war to neutral to
        // alliance, and the expected values stand in that order and not in that of the parameters.
        Assert.Equal((atWar, inPeace, allied),
            (IncomeWhen(CountriesRelations.Enemy), IncomeWhen(CountriesRelations.Neutral), IncomeWhen(CountriesRelations.Ally)));
    }

    /// <summary>
    /// Being alone is asked for only when isAlone is true: ArmedAttack with it leaves just the lone
    /// attacker on fortified ground, while Attack without it raises lone and joined attackers
    /// alike.
    /// </summary>
    [Theory]
    [InlineData("Attack", false, "AF AO aF aO")]
    [InlineData("ArmedAttack", true, "aF")]
    [InlineData("Defense", true, "dF dO")]
    [InlineData("ArmedDefense", false, "DF dF")]
    [InlineData("Both", true, "aF aO dF dO")]
    public void A_combat_bonus_asks_for_its_side_its_ground_and_being_alone(string side, bool isAlone, string expected)
    {
        using var battle = Plan().WithAbility("unit_parameters_modifier", Modifier(side, isAlone)).Begin();

        // Attack or defence, in lower case when alone; fortified or open ground.
        var raised = "AF AO aF aO DF DO dF dO".Split(' ').Where(combat =>
            SoftAttack(battle, attacks: combat[0] is 'A' or 'a', armed: combat[1] == 'F', alone: char.IsLower(combat[0])) > 20);

        // The filter is lazy and runs here, trying the eight combats against the one battle; a
        // value above the base of 20 counts as raised.
        Assert.Equal(expected, string.Join(' ', raised));
    }

    [Fact]
    public void Players_get_their_chosen_and_unlocked_abilities_and_a_faulty_one_is_left_out()
    {
        static PassiveAbilityParameters Bonus(int amount, int level = 1) =>
            SmallAbilities.Ability("increase_resources_income_exact", $"'state':'Always','amount':{amount}", level);
        var plan = Plan().WithAbilities(
            new(Nation.Red, [Bonus(1), Bonus(2)], [SmallAbilities.Ability("reinforcements_discount", ""), Bonus(10), Bonus(500, level: 2)]),
            new(Nation.Blue, [Bonus(1), Bonus(2)], []));
        plan.Config = new SmallBattleConfig { uniquePassiveIndex = 1, userCountryLevel = 5 };
        plan.MayFail = true;
        using var battle = plan.Begin();

        // Red has 30 + 2 + 10 = 42: index 1 chose the bonus of 2, the 10 was unlocked, and the 500
        // of level 2 is not counted. Blue gets the first of its list, 30 + 1 = 31. The price stays
        // at 100 because the faulty discount is left out.
        Assert.Equal((42, 31, 100), (Income(battle), battle.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(battle.Blues),
            Price(battle)));
        Assert.Contains("unit_type", Assert.Single(battle.Errors), StringComparison.Ordinal);
    }

    [Fact]
    public void Poland_gains_readiness_from_a_heavy_defeat_and_others_lose_it()
    {
        using var battle = new EuropeBattle(EuropeNation.Poland, seed: 1);
        var factors = battle.Get<IFatigueFactorsRepository>();
        // Just the sign of the change is checked, so the amounts in the content may vary without
        // breaking the test.
        float ChangeOf(int loser, int winner) =>
            factors.GetReadinessChangeFor(ReadinessChangeAction.ImportantDefeat, loser, winner, baseFactor: 5);

        Assert.True(ChangeOf(EuropeNation.Poland, EuropeNation.Germany) > 0);
        Assert.True(ChangeOf(EuropeNation.Germany, EuropeNation.Poland) < 0);
    }

    /// <summary>
    /// Two technologies in Economy let one follow the other. The capital is both the one
    /// strategical base that CountBases finds and the fortified ground of SoftAttack. The only
    /// reinforcement on offer costs 100, the base of Price.
    /// </summary>
    private static SmallBattlePlan Plan()
    {
        var plan = new SmallBattlePlan()
            .Put(8, TroopsUnitType.Infantry, Place.RedBorder).WithTree(ScienceTreeType.Economy, Tech(1), Tech(2))
            .Change(Place.RedCapital, province => province with { strategical = true, armed = true });
        plan.Assets["configs/reinforcements"] = new ReinforcementsParameters(
            [new(Offer, ReinforcementsType.LandTroops, TroopsUnitType.Infantry, 1, 100)], [new("small", Nation.Red, [Offer])]);
        return plan;
    }

    /// <summary>
    /// The bool is spelled out because C# would write it as True, which JSON does not accept. On a
    /// base of 20 the amount of 3 gives 23.
    /// </summary>
    private static string Modifier(string side, bool isAlone) =>
        $"'battle_side':'{side}',{Foot},'parameters':['SoftAttack'],'math_type':'Exact',"
        + $"'is_alone':{(isAlone ? "true" : "false")},'amount':3";

    private static ICountryScience Science(SmallBattle battle) => battle.ScienceOf(Nation.Red);

    private static IScienceTechnologyInfo FirstTechnology(SmallBattle battle) => battle.Technology(ScienceTreeType.Economy, 1);

    private static IUserDiplomacyActionsAplicator Points(SmallBattle battle) => battle.Get<IUserDiplomacyActionsAplicator>();

    private static IEconomyBonusesProvider Economy(SmallBattle battle) =>
        battle.Get<IEconomyBonusesRepository>().GetProviderForCountry(Nation.Red)!;

    private static IUnitsBonusesProvider Units(SmallBattle battle) =>
        battle.Get<IUnitsBonusesRepository>().GetProviderForCountry(Nation.Red)!;

    private static float Income(SmallBattle battle) => battle.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(battle.Reds);

    /// <summary>
    /// Plan offers a single reinforcement, so index 0 is it. Summed before and after a new war, the
    /// price gives 100 + 100, or 100 + 0 when the war earns a free one.
    /// </summary>
    private static float Price(SmallBattle battle) =>
        battle.Get<IReinforcementsRepository>().GetReinforcementsFor(Nation.Red)![0].hirePrice;

    private static float CountBases(SmallBattle battle) =>
        battle.Get<ILandReinforcementsLocationsProvider>().GetAvailableStrategicalProvincesFor(Nation.Red, TroopsUnitType.Infantry).Count;

    private static float TruceChance(SmallBattle battle) =>
        battle.Get<IDiplomacyBonusesRepository>()
            .GetProviderForCountry(Nation.Red)!.GetChanceOfSuccessAction(0.5f, DiplomacyAction.OfferTruce);

    /// <summary>
    /// The loser need not be the owner of the ability: when the Blues lose to the Reds, the Reds'
    /// bonus of 50 deepens the loss from -0.8 to -1.2.
    /// </summary>
    private static float Loss(SmallBattle battle, int loserId, int winnerId) =>
        battle.Get<IFatigueFactorsRepository>().GetReadinessChangeFor(ReadinessChangeAction.LostProvince, loserId, winnerId, baseFactor: 1);

    private static float AttackersDamage(SmallBattle battle) =>
        battle.Get<ICombatDamageInfluence>()
            .GetAggressorsModifier([battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder)]);

    /// <summary>
    /// Unit 1 is the one measured. As attacker it is alone when the list of attackers holds nobody
    /// else; as defender isVictimAlone says so, and the list stays at 1 and 2.
    /// </summary>
    private static float SoftAttack(SmallBattle battle, bool attacks, bool armed, bool alone) =>
        Units(battle).GetUnitParameter(unitId: 1, TroopsUnitType.Infantry, TroopsParameters.SoftAttack, baseValue: 20, new BattleCombatInfo
        {
            aggressorId = attacks ? Nation.Red : Nation.Blue,
            victimId = attacks ? Nation.Blue : Nation.Red,
            attackUnitsIds = attacks && alone ? [1] : [1, 2],
            isVictimAlone = !attacks && alone,
            destinationProvinceId = armed ? Place.RedCapital : Place.RedBorder,
        });

    /// <summary>
    /// The slots are read first, as the negated left operand, because Research changes the same
    /// battle. With the operands the other way round, both reads would see the state after it.
    /// </summary>
    private static float SlotsGainedByResearch(SmallBattle battle) =>
        -Science(battle).canStartTechnologiesAmount + Science(Research(battle)).canStartTechnologiesAmount;

    private static float TanksAfterTurn(SmallBattle battle) =>
        Pass(battle).UnitsAt(Place.RedCapital).Count(unit => unit.type == TroopsUnitType.Tanks);

    /// <summary>
    /// The deed must not end a turn, or the income of that turn would be counted as gain.
    /// </summary>
    private static float Gain(SmallBattle battle, Action deed)
    {
        var before = battle.Reds.availableResources;
        deed();
        return battle.Reds.availableResources - before;
    }

    /// <summary>
    /// Returns the same battle and not a copy, so a reading meant to come before the deed must
    /// stand to its left in the expression.
    /// </summary>
    private static SmallBattle After(SmallBattle battle, Action deed)
    {
        deed();
        return battle;
    }

    private static SmallBattle Pass(SmallBattle battle) => After(battle, battle.EndTurn);

    /// <summary>
    /// No turn needs to pass: at 0 the Reds are left without provinces unless they resist fatigue,
    /// when they keep 3.
    /// </summary>
    private static SmallBattle Exhaust(SmallBattle battle) => After(battle, () => battle.Reds.readiness = 0);

    private static SmallBattle DestroyBlues(SmallBattle battle) => After(battle, () => battle.Blues.readiness = 0);

    private static SmallBattle FightGreens(SmallBattle battle) =>
        After(battle, () => battle.Get<ICountriesRelationsProvider>().ChangeRelations(Nation.Red, Nation.Green, CountriesRelations.Enemy,
            turns: 0));

    /// <summary>Without passing turns, which would bring income.</summary>
    private static SmallBattle Research(SmallBattle battle)
    {
        // Starting by hand takes no payment here, so the gain without an ability is 0 and a
        // cashback shows in full.
        Science(battle).StartResearch(ScienceTreeType.Economy, technologyIndex: 1);
        // Progress is pushed until the technology is unlocked and not by a fixed count, because an
        // ability may shorten its duration from 3 to 2.
        while (FirstTechnology(battle).state != TreeElementState.Unlocked)
            Science(battle).IncreaseProgress();
        return battle;
    }

    private static SmallBattle Attack(SmallBattle battle, int provinceId)
    {
        battle.Order(BattleCommandType.Attack, Place.RedBorder, provinceId);
        battle.Apply();
        return battle;
    }

    private static SmallBattle LoseGreatBattle(SmallBattle battle)
    {
        var factory = battle.Get<ITroopsUnitsFactory>();
        battle.Blues.army.MoveUnitsTo(Place.BlueBorder,
            [.. Enumerable.Range(0, 12).Select(_ => factory.CreateUnit(TroopsUnitType.Tanks, Nation.Blue, forUserPlayer: false)!)]);
        // Damage of os - 5 leaves each attacker with 5, so the eight infantry lose to the twelve
        // tanks. The units are weakened between the order, which supplies them, and Apply, which
        // fights the battle.
        foreach (var unit in battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder).participants)
            unit.ApplyDamage(unit.os - 5);
        battle.Apply();
        return battle;
    }

    private static SmallBattle AcceptPeace(SmallBattle battle)
    {
        // One waiting offer is written in the order in which the queue reads it: the count, the
        // relation and the country. Peace has no number of turns, unlike a truce.
        var offer = SavedState.Write(writer =>
        {
            writer.Write(1);
            writer.Write((int)CountriesRelations.Neutral);
            writer.Write(Nation.Blue);
        });
        battle.Get<IAIDiplomacyOffersQueue>().RestoreInternalStateFrom(SavedState.Read(offer));
        battle.Get<IAIDiplomacyOffersInfoProvider>().AcceptOffer(offerIndex: 0);
        return battle;
    }
}

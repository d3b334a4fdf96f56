using MapRoom.Tests.Kit;
using static MapRoom.World.DiplomacyAction;
using static MapRoom.Tests.Battle.Negotiator;
using static MapRoom.Tests.Kit.Nation;
using static MapRoom.Tests.Kit.SmallDiplomacy;

namespace MapRoom.Tests.Battle;

public sealed class UserActionsTests
{
    private readonly SmallBattlePlan _plan = new();
    private readonly Negotiator _user;

    public UserActionsTests() => _user = new Negotiator(_plan);

    [Theory]
    [InlineData(Yes, CountriesRelations.Truce, -1, "AI_OFFER_TRUCE_AGREE_RESULT blue 8")]
    [InlineData(No, CountriesRelations.Enemy, 5, "AI_OFFER_TRUCE_REFUSE_RESULT blue 8")]
    public void A_truce_of_the_chosen_length_is_paid_whatever_the_answer(
        double roll, CountriesRelations relation, int blocked, string message)
    {
        using var battle = _plan.Begin();
        _user.MoreClicks = 1;
        _plan.Dice.Then(roll);

        Assert.Equal([roll == Yes], battle.Perform(OfferTruce, Blue));

        Assert.Equal((relation, message, PriceOf(OfferTruce)), (battle.RelationTo(Blue), battle.LastDialog(), battle.PointsSpent()));
        Assert.Equal(blocked, battle.Get<IDiplomacyModel>().GetActionsInfoFor(DiplomacyInfoType.All, Blue)[0].blockTurns);
    }

    [Fact]
    public void Peace_with_an_alliance_needs_a_truce_with_each_member()
    {
        using var battle = _plan.Allied(Blue, Green).Begin();
        battle.Change(Red, Blue, CountriesRelations.Truce, turns: 5);
        Assert.Empty(battle.Perform(OfferPeace, Blue));
        Assert.Equal(("OFFER_PEACE_NEED_TRUCES_WITH_ALL_ALLIES_MESSAGE blue green", 0), (battle.LastDialog(), battle.PointsSpent()));

        battle.Change(Red, Green, CountriesRelations.Truce, turns: 5);
        _plan.Dice.Then(Yes);

        Assert.Equal([true], battle.Perform(OfferPeace, Blue));
        Assert.Equal((CountriesRelations.Neutral, CountriesRelations.Neutral), (battle.RelationTo(Blue), battle.RelationTo(Green)));
    }

    [Theory]
    [InlineData(false, CountriesRelations.Ally, 0)]
    [InlineData(true, CountriesRelations.Neutral, 4)]
    public void A_separate_peace_costs_the_alliance_even_when_it_is_refused(bool goesOn, CountriesRelations toFormerAlly, int spent)
    {
        using var battle = _plan.Allied(Red, Green).Begin();
        battle.Change(Red, Blue, CountriesRelations.Truce, turns: 5);
        battle.Dialogs.NextAnswer = goesOn;
        _plan.Dice.Then(No);

        battle.Perform(OfferPeace, Blue);

        Assert.Equal(["green", "blue"], battle.Dialogs.Parameters[0]);
        Assert.Equal(
            (toFormerAlly, CountriesRelations.Truce, spent), (battle.RelationTo(Green), battle.RelationTo(Blue), battle.PointsSpent()));
    }

    [Theory]
    [InlineData(Yes, Yes, 6 + 9, "AI_OFFER_ALLY_AGREE_RESULT green", new[] { true, true })]
    [InlineData(Yes, No, 6 + 9, "ALLIES_NOT_ACCEPT_NEW_MEMBER_RESULT green", new[] { true, false })]
    [InlineData(No, Yes, 6, "AI_OFFER_ALLY_REFUSE_RESULT green", new[] { false })]
    public void A_new_ally_must_be_willing_and_welcome(double country, double allies, int spent, string message, bool[] answers)
    {
        using var battle = _plan.AtPeace().Allied(Red, Blue).Begin();
        _plan.Dice.Then(country, allies);

        Assert.Equal([answers[^1]], battle.Perform(OfferAlliance, Green));

        Assert.Equal(answers, _user.Answers.Select(answer => answer.result));
        Assert.Equal((answers[^1], spent, message),
            (battle.RelationTo(Green) == CountriesRelations.Ally, battle.PointsSpent(), battle.LastDialog()));
        Assert.Equal(answers[^1] ? -1 : 5, battle.TurnsBlocked(Red, Green, CountriesRelations.Ally));
    }

    [Fact]
    public void Leaving_an_alliance_names_the_former_allies_and_keeps_its_wars()
    {
        using var battle = _plan.Allied(Red, Green).Begin();

        Assert.Equal([true], battle.Perform(LeaveAlliance, Green));

        Assert.Equal(("LEAVE_ALLIANCE_RESULT green", PriceOf(LeaveAlliance)), (battle.LastDialog(), battle.PointsSpent()));
        Assert.Equal((CountriesRelations.Neutral, CountriesRelations.Enemy), (battle.RelationTo(Green), battle.RelationTo(Blue)));
    }

    [Theory]
    [InlineData(90, true, "START_WAR_WITH_ALONE_QUESTION green 12", 78)]
    [InlineData(90, false, "START_WAR_WITH_ALONE_QUESTION green 12", 90)]
    [InlineData(12, true, "NOT_ENOUGH_READINESS_TO_START_WAR_MESSAGE green", 12)]
    public void A_war_needs_readiness_and_a_yes(float readiness, bool yes, string firstDialog, float readinessAfter)
    {
        using var battle = _plan.Begin();
        battle.Reds.readiness = readiness;
        battle.Dialogs.NextAnswer = false;
        battle.Perform(StartWar, Green);
        Assert.Equal(firstDialog, battle.LastDialog());
        battle.Dialogs.NextAnswer = yes;

        var reports = battle.Perform(StartWar, Green);

        var isWar = readinessAfter < readiness;
        Assert.Equal(isWar ? [true] : [], reports);
        Assert.Equal((readinessAfter, isWar ? 1 : 0), (battle.Reds.readiness, battle.PointsSpent()));
        Assert.Equal(isWar, battle.Battle.AreInEnemiesRelations(Red, Green));
    }

    [Fact]
    public void A_gift_changes_hands_and_cannot_exceed_the_purse()
    {
        using var battle = _plan.Allied(Red, Green).Begin();
        battle.Reds.availableResources = 7;
        _user.MoreClicks = 20;

        battle.Perform(OfferResources, Green);

        Assert.Equal(
            (0, 7, PriceOf(OfferResources)), (battle.Reds.availableResources, battle.Greens.availableResources, battle.PointsSpent()));
        Assert.Throws<InvalidOperationException>(() => battle.Get<IDiplomacyAmountChooser>().ShowFor(OfferResources, _ => { }));
    }

    [Theory]
    [InlineData(Yes, 3, "REQUEST_RESOURCES_AGREE_RESULT green 3")]
    [InlineData(No, 0, "REQUEST_RESOURCES_REFUSE_RESULT")]
    public void A_request_passes_over_a_penniless_ally_and_gets_what_the_next_has(double roll, int given, string message)
    {
        using var battle = _plan.AtPeace().Allied(Red, Blue).Begin();
        battle.Change(Red, Green, CountriesRelations.Ally);
        battle.Greens.availableResources = 3;
        _user.MoreClicks = 9;
        _plan.Dice.Then(roll);

        battle.Perform(RequestResources, Blue);

        Assert.Equal((given, 3 - given), (battle.Reds.availableResources, battle.Greens.availableResources));
        Assert.Equal((message, PriceOf(RequestResources), "blue"),
            (battle.LastDialog(), battle.PointsSpent(), _user.Answers.Single().toCountryNameId));
    }

    [Fact]
    public void Tabs_sort_by_strength_and_list_a_truce_partner_apart_from_the_enemies()
    {
        using var battle = _plan.Allied(Blue, Green).Put(2, TroopsUnitType.Tanks, Place.GreenPort).Begin();
        battle.Change(Red, Blue, CountriesRelations.Truce, turns: 4);

        Assert.Equal([(Green, CountriesRelations.Enemy, -1, 1), (Blue, CountriesRelations.Truce, 4, 1)], Rows(DiplomacyInfoType.All));
        Assert.Equal([(Green, CountriesRelations.Enemy, -1, 1)], Rows(DiplomacyInfoType.Enemies));
        Assert.Equal([(Blue, CountriesRelations.Truce, 4, 1)], Rows(DiplomacyInfoType.Truces));
        Assert.Empty(Rows(DiplomacyInfoType.Allies));

        IEnumerable<(int, CountriesRelations, int, int)> Rows(DiplomacyInfoType tab) =>
            battle.Get<IDiplomacyModel>().GetCountriesInfoFor(tab)
                .Select(row => (row.countryId, row.relations, row.turns, row.allianceIndex));
    }

    [Theory]
    [InlineData(true, DiplomacyInfoType.All, Blue, new[] { OfferTruce })]
    [InlineData(true, DiplomacyInfoType.All, Green, new[] { OfferDivisions, RequestResources, RequestDivisions, LeaveAlliance })]
    [InlineData(false, DiplomacyInfoType.All, Green, new[] { OfferDivisions, RequestResources, RequestDivisions })]
    [InlineData(false, DiplomacyInfoType.Enemies, Blue, new DiplomacyAction[0])]
    [InlineData(true, DiplomacyInfoType.Truces, -1, new DiplomacyAction[0])]
    [InlineData(true, DiplomacyInfoType.All, -1, new DiplomacyAction[0])]
    public void Only_what_can_have_an_effect_can_be_started(
        bool isActive, DiplomacyInfoType tab, int countryId, DiplomacyAction[] startable)
    {
        _plan.Config = _plan.Config with { isDiplomacyActive = isActive };
        using var battle = _plan.Allied(Red, Green).Begin();

        var actions = battle.Get<IDiplomacyModel>().GetActionsInfoFor(tab, countryId);

        Assert.Equal(startable, actions.Where(action => action.isEnoughDiplomacyPoints).Select(action => action.actionType));
    }

    [Theory]
    [InlineData(CountriesRelations.Truce, OfferPeace)]
    [InlineData(CountriesRelations.Neutral, OfferAlliance)]
    public void An_allys_war_that_waits_for_an_answer_leaves_the_offers_as_the_row_shows_the_country(
        CountriesRelations relation, DiplomacyAction offer)
    {
        using var battle = _plan.Begin();
        battle.Get<ICountriesRelationsProvider>().AddUserPendingEnemy(Blue);
        battle.Change(Red, Blue, relation, turns: 5);

        Assert.Equal(offer, battle.Get<IDiplomacyModel>().GetActionsInfoFor(DiplomacyInfoType.All, Blue)[0].actionType);
    }

    [Fact]
    public void Attacking_an_allys_enemy_answers_the_allys_call_once()
    {
        using var battle = _plan.Begin();
        var relations = battle.Get<ICountriesRelationsProvider>();
        var attacks = new Stub<IUserAttackEventProvider>();
        var answers = new List<bool>();
        var alliesWars = new Stub<IPendingAlliesWarsInfoProvider>()
            .Do(nameof(IPendingAlliesWarsInfoProvider.JoinWarsAgainst), (int countryId) => relations.RemoveUserPendingEnemy(countryId));
        _ = new UserAttackCountryHandler(
            battle.Battle, relations, battle.Get<IFatigueFactorsRepository>(), battle.Dialogs, new KeysAsTexts(), alliesWars.Object,
                [attacks.Object]);
        relations.AddUserPendingEnemy(Blue);
        Assert.Equal(OfferTruce, battle.Get<IDiplomacyModel>().GetActionsInfoFor(DiplomacyInfoType.All, Blue)[0].actionType);

        for (var attack = 0; attack < 2; attack++)
            attacks.Raise(
                nameof(IUserAttackEventProvider.OnUserAttackedProvince), Place.BlueBorder, new CommandWarningClosedDelegate(answers.Add));

        Assert.Equal([true, true], answers);
        Assert.Equal(["diplomacy/ID_START_WAR_BY_FORCE_QUESTION"], battle.Dialogs.Shown);
    }
}

/*
 * Checks how offers made to the user wait, are accepted, refused, dropped, saved and shown. Begin
 * installs one stub as the battle's source of offers and Offer raises its event, so a battle must
 * be begun before anything is offered. Tests then act on the waiting offers by index and read
 * relations, points and state from the battle. Red is the user, and the plain plan starts Red at
 * war with Blue and neutral to Green.
 */
using MapRoom.Tests.Kit;
using static MapRoom.Diplomacy.CountriesRelations;

namespace MapRoom.Tests.Battle;

public sealed class OfferAnswersTests
{
    private readonly Stub<IAIDiplomacyOfferCreateAction> _source = new();

    [Fact]
    public void An_accepted_truce_is_paid_and_lasts_as_offered_and_a_country_has_one_offer_at_a_time()
    {
        using var battle = Begin(new SmallBattlePlan());
        var offers = battle.Get<IAIDiplomacyOffersInfoProvider>();
        var accepted = new List<(DiplomacyAction, int)>();
        offers.OnAcceptOffer += (action, countryId) => accepted.Add((action, countryId));
        Offer(CountriesRelations.Truce, Nation.Blue, turns: 7);
        // A second offer from Blue is ignored, neither queued nor merged: the truce lasts 7 turns,
        // and no offer is left after one is accepted.
        Offer(CountriesRelations.Truce, Nation.Blue, turns: 9);

        offers.AcceptOffer(0);

        Assert.Equal(7, battle.Get<ICountriesRelationsProvider>().GetUserDiplomacy().GetTruceWith(Nation.Blue).turnsTillEnd);
        Assert.Equal(SmallDiplomacy.PriceOf(DiplomacyAction.AcceptTruce), battle.PointsSpent());
        // The event names the accepting country, Red, and not Blue, who made the offer.
        Assert.Equal([(DiplomacyAction.AcceptTruce, Nation.Red)], accepted);
        Assert.Equal(0, offers.offersCount);
    }

    [Fact]
    public void A_refusal_is_free_and_blocks_the_offer()
    {
        using var battle = Begin(new SmallBattlePlan());
        Offer(Ally, Nation.Green);

        battle.Get<IAIDiplomacyOffersInfoProvider>().RefuseOffer(0);

        Assert.Equal((Neutral, 0, 5),
            (battle.RelationTo(Nation.Green), battle.PointsSpent(), battle.TurnsBlocked(Nation.Green, Nation.Red, Ally)));
    }

    /// <summary>
    /// In these rows an offer falls when its relation is already there, when the offering country
    /// turns enemy, or, for peace, when the user gets another enemy. An offer of peace outlives a
    /// truce, since a truce is not yet peace.
    /// </summary>
    [Theory]
    [InlineData(CountriesRelations.Truce, Nation.Blue, Nation.Blue, CountriesRelations.Truce, false)]
    [InlineData(Neutral, Nation.Blue, Nation.Blue, CountriesRelations.Truce, true)]
    [InlineData(Neutral, Nation.Blue, Nation.Green, Enemy, false)]
    [InlineData(Ally, Nation.Green, Nation.Green, Enemy, false)]
    [InlineData(Ally, Nation.Green, Nation.Blue, Neutral, true)]
    public void An_offer_that_the_relations_have_overtaken_is_dropped(
        CountriesRelations offered, int offeringId, int changedId, CountriesRelations change, bool stays)
    {
        using var battle = Begin(new SmallBattlePlan());
        Offer(offered, offeringId);
        battle.Change(Nation.Red, changedId, change, turns: 5);

        battle.Get<IAIDiplomacyOffersInfoProvider>().CancelNotValidOffers();

        Assert.Equal(stays, battle.Get<IDiplomacyAIOffersStateProvider>().hasPendingOffers);
    }

    /// <summary>The historical partners of a user who has allies already.</summary>
    [Fact]
    public void A_lone_country_can_join_the_users_alliance()
    {
        using var battle = Begin(new SmallBattlePlan().AtPeace().Allied(Nation.Red, Nation.Blue));
        var offers = battle.Get<IAIDiplomacyOffersInfoProvider>();
        Offer(Ally, Nation.Green);
        // The check runs before accepting, so having Blue as an ally must not make Green's offer
        // invalid; index 0 would then have nothing behind it.
        offers.CancelNotValidOffers();

        offers.AcceptOffer(0);

        Assert.Equal((Ally, Ally), (battle.RelationTo(Nation.Green), battle.RelationTo(Nation.Blue)));
    }

    [Fact]
    public void What_waits_is_stored_in_its_layout_and_marks_the_victims_again()
    {
        var store = new Store();
        using (var battle = Begin(new SmallBattlePlan().AtPeace().Allied(Nation.Red, Nation.Green).SavedIn(store)))
        {
            Offer(CountriesRelations.Truce, Nation.Blue, turns: 6);
            Offer(Neutral, Nation.Green);
            battle.Change(Nation.Green, Nation.Blue, Enemy);
            battle.Get<IAIDivisionsRequestAction>().SetResponseReceived();
            battle.RunFrames();
        }

        using var restored = Begin(new SmallBattlePlan().AtPeace().Allied(Nation.Red, Nation.Green).SavedIn(store));

        // Two offers come first, in the order they were made: the truce has its relation, country
        // and 6 turns, the peace only relation and country. The last pair is Green and Blue, the
        // ally and the victim of its new war. The comparison is byte by byte, so order and width
        // of the fields both count.
        int[] layout = [2, 3, Nation.Blue, 6, 4, Nation.Green, -1, -1, 1, Nation.Green, Nation.Blue];
        Assert.Equal(Convert.ToHexString([.. layout.SelectMany(BitConverter.GetBytes)]), restored.StateOf()["diplomacy_offers"]);
        // The plan starts this battle at peace, so Blue's mark can only come from restoring the
        // war that waits for an answer.
        Assert.Equal(WaitingNeutral, restored.RelationTo(Nation.Blue));
    }

    [Theory]
    [InlineData(12, false)]
    [InlineData(12.5f, true)]
    public void An_allys_war_can_be_joined_only_with_readiness_to_spare(float readiness, bool canJoin)
    {
        using var battle = Begin(new SmallBattlePlan().AtPeace().Allied(Nation.Red, Nation.Green));
        battle.Change(Nation.Green, Nation.Blue, Enemy);
        battle.Reds.readiness = readiness;

        // No offer is raised here: the ally's war alone makes the page at index 0. Readiness of
        // exactly 12 is still refused.
        var page = battle.Get<IDiplomacyAIOfferModel>().GetInfoFor(0);

        Assert.Equal(canJoin, page.isAcceptAvailable);
        Assert.EndsWith(canJoin ? "ALONE_COUNTRY_DESC" : "NO_READINESS_DESC", page.description, StringComparison.Ordinal);
    }

    [Fact]
    public void The_warning_of_low_readiness_waits_for_the_offers()
    {
        using var battle = Begin(new SmallBattlePlan());
        // The list is taken once and must stay live: it is empty after the turn and holds the
        // warning once the offers have been shown.
        var news = battle.Get<IBattleNotificationsQueue>().GetPendingNotifications();
        battle.Reds.readiness = 10;
        Offer(CountriesRelations.Truce, Nation.Green);
        battle.EndTurn();
        Assert.Empty(news);

        battle.Get<IDiplomacyAIOfferController>().Show(closedCallback: null);

        Assert.Equal(nameof(GameplayNotificationType.LowUserWarReadiness), Assert.Single(news).headerId);
    }

    private SmallBattle Begin(SmallBattlePlan plan)
    {
        plan.Installers.Add(new Bindings(container => container.BindInstance(_source.Object)));
        return plan.Begin();
    }

    private void Offer(CountriesRelations offered, int countryId, int turns = 0) =>
        _source.Raise(nameof(IAIDiplomacyOfferCreateAction.OnOfferCreated), new DiplomacyAIOffer(offered, countryId, turns));
}

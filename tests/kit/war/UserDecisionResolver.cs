namespace MapRoom.Tests.Kit;

/// <summary>
/// Answers the user's pending decisions in an AI-only war. It uses the rules directly, not the windows: the unwatched playback lags
/// by a machine-dependent amount, and a seed must still give the same war.
/// </summary>
public sealed class UserDecisionResolver(
    IBattle battle, IEventsWithOptionsQueue choices, IEventWithOptionsModel choice, IGuerrillaUpsiringCommandApplicator uprisings,
    IDiplomacyAIOfferModel offers, IReadOnlyList<IAIRequestAction> requests)
{
    /// <summary>One step for each kind of matter, in the order in which the playback would bring them up.</summary>
    public void SettleWhatWaits()
    {
        AnswerEvents();
        AnswerOffers();
        RefuseRequests();
        uprisings.ApplyPendingCommands();
    }

    /// <summary>The options take turns, so that a long war meets both.</summary>
    private void AnswerEvents()
    {
        while (choices.eventsCount > 0)
        {
            choice.SetEventInfo(choices.GetEventAt(0));
            choice.ApplyOption(battle.turnNumber % 2);
        }
    }

    /// <summary>He stands by his allies, and takes offers in every second turn.</summary>
    private void AnswerOffers()
    {
        for (offers.CancelNotValidOffers(); offers.totalOffersAmount > 0; offers.CancelNotValidOffers())
        {
            var offer = offers.GetInfoFor(0);
            if (offer.isAcceptAvailable && (offer.diplomacyAction == DiplomacyAction.AllyStartWar || battle.turnNumber % 2 == 0))
                offers.AcceptOffer(0);
            else
                offers.RefuseOffer(0);
        }
    }

    private void RefuseRequests()
    {
        foreach (var request in requests.Where(request => request.pendingRequestCountryId >= 0))
            request.SetResponseReceived();
    }
}

namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyAIOffersStateProvider(
    IAIDiplomacyOffersQueue offersQueue, IPendingAlliesWarsQueue alliesWarsQueue, IDiplomacyAIOfferController offerController)
    : BaseObject, IDiplomacyAIOffersStateProvider
{
    public event DiplomacyAIOfferClosed OnDiplomacyOffersAnswered
    {
        add => offerController.OnClosed += value;
        remove => offerController.OnClosed -= value;
    }

    public bool hasPendingOffers => offersQueue.offersCount > 0 || alliesWarsQueue.warsCount > 0;
}

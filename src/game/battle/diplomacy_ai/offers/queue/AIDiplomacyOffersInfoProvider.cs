using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class AIDiplomacyOffersInfoProvider(
    IAIDiplomacyOffersQueue queue, ICountriesRelationsProvider relations, IDiplomacyBlocksProvider blocks,
    IUserDiplomacyActionsAplicator payer) : BaseObject, IAIDiplomacyOffersInfoProvider
{
    public event AvailableDiplomacyPointsChanged? OnDiplomacyPointsAmountChanged;
    public event RefusedDiplomacyActionDelegate? OnAcceptOffer;

    public int offersCount => queue.offersCount;

    public int availableDiplomacyPoints => payer.currentDiplomacyPoints;

    public IDiplomacyAIOffer GetOfferInfoAt(int index) => queue.GetOfferAt(index);

    public void CancelNotValidOffers()
    {
        for (var i = queue.offersCount - 1; i >= 0; i--)
            if (!IsValid(queue.GetOfferAt(i)))
                Cancel(queue.GetOfferAt(i));
    }

    public void AcceptOffer(int offerIndex)
    {
        var offer = queue.GetOfferAt(offerIndex);
        payer.PayFor(offer.agreeAction);
        relations.ChangeRelations(offer.offerCountryId, relations.userCountryId, offer.relations, offer.turns);
        queue.SetResponseReceived(offer);
        OnAcceptOffer?.Invoke(offer.agreeAction, relations.userCountryId);
        OnDiplomacyPointsAmountChanged?.Invoke(availableDiplomacyPoints);
    }

    public void RefuseOffer(int offerIndex)
    {
        var offer = queue.GetOfferAt(offerIndex);
        blocks.StartDiplomacyBlock(offer.offerCountryId, relations.userCountryId, offer.relations);
        queue.SetResponseReceived(offer);
    }

    private bool IsValid(IDiplomacyAIOffer offer) => offer.relations switch
    {
        CountriesRelations.Ally => (relations.IsAlone(relations.userCountryId) || relations.IsAlone(offer.offerCountryId))
            && relations.OfUserTo(offer.offerCountryId) == CountriesRelations.Neutral,
        CountriesRelations.Truce => relations.OfUserTo(offer.offerCountryId) == CountriesRelations.Enemy,
        _ => relations.CanMakePeaceWithUser(offer.offerCountryId),
    };

    private void Cancel(IDiplomacyAIOffer offer)
    {
        RelationsLog.Write($"Diplomacy {OfferKind.Of(offer.relations).logName} offer from country {offer.offerCountryId} to user "
            + "is cancelled and won't be shown to the user because it is not valid already.");
        queue.SetResponseReceived(offer);
    }
}

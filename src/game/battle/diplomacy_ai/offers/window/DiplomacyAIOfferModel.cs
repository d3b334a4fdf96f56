using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyAIOfferModel(
    IAIDiplomacyOffersInfoProvider offers, IPendingAlliesWarsInfoProvider wars, IDiplomacyEventWithOptionsInfoCreator infoCreator)
    : BaseObject, IDiplomacyAIOfferModel
{
    public event AvailableDiplomacyPointsChanged OnDiplomacyPointsAmountChanged
    {
        add => offers.OnDiplomacyPointsAmountChanged += value;
        remove => offers.OnDiplomacyPointsAmountChanged -= value;
    }

    public int totalOffersAmount => offers.offersCount + wars.warsCount;

    public int availableDiplomacyPoints => offers.availableDiplomacyPoints;

    public void CancelNotValidOffers()
    {
        offers.CancelNotValidOffers();
        wars.CancelNotValidWars();
    }

    public IDiplomacyAIOfferInfo GetInfoFor(int offerIndex) => offerIndex < offers.offersCount
        ? infoCreator.GetInfoFor(offers.GetOfferInfoAt(offerIndex))
        : infoCreator.GetInfoFor(wars.GetWarInfoAt(offerIndex - offers.offersCount));

    public void AcceptOffer(int offerIndex)
    {
        if (offerIndex < offers.offersCount)
            offers.AcceptOffer(offerIndex);
        else
            wars.AcceptOffer(offerIndex - offers.offersCount);
    }

    public void RefuseOffer(int offerIndex)
    {
        if (offerIndex < offers.offersCount)
            offers.RefuseOffer(offerIndex);
        else
            wars.RefuseOffer(offerIndex - offers.offersCount);
    }
}

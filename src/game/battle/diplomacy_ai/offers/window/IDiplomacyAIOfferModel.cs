namespace MapRoom.DiplomacyAi;

/// <summary>Everything that the offers window asks, under one index: first the offers, then the allies' wars.</summary>
public interface IDiplomacyAIOfferModel
{
    event AvailableDiplomacyPointsChanged OnDiplomacyPointsAmountChanged;

    int totalOffersAmount { get; }

    int availableDiplomacyPoints { get; }

    void CancelNotValidOffers();

    IDiplomacyAIOfferInfo GetInfoFor(int offerIndex);

    void AcceptOffer(int offerIndex);

    void RefuseOffer(int offerIndex);
}

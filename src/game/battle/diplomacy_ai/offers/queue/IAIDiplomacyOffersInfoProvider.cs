using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public delegate void AvailableDiplomacyPointsChanged(int availableDiplomacyPoints);

/// <summary>Carries out the user's answers to offers.</summary>
public interface IAIDiplomacyOffersInfoProvider
{
    /// <summary>After an offer was paid for.</summary>
    event AvailableDiplomacyPointsChanged OnDiplomacyPointsAmountChanged;

    /// <summary>With the action that was paid, and the user's country.</summary>
    event RefusedDiplomacyActionDelegate OnAcceptOffer;

    int offersCount { get; }

    int availableDiplomacyPoints { get; }

    IDiplomacyAIOffer GetOfferInfoAt(int index);

    /// <summary>Drops the offers that the relations have made meaningless.</summary>
    void CancelNotValidOffers();

    /// <summary>Takes the price unasked: check first.</summary>
    void AcceptOffer(int offerIndex);

    /// <summary>The country will not repeat the offer for some turns.</summary>
    void RefuseOffer(int offerIndex);
}

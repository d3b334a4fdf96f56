namespace MapRoom.DiplomacyAi;

/// <summary>For those who wait until the user has answered his offers and his allies' wars.</summary>
public interface IDiplomacyAIOffersStateProvider
{
    event DiplomacyAIOfferClosed OnDiplomacyOffersAnswered;

    /// <summary>Valid or not.</summary>
    bool hasPendingOffers { get; }
}

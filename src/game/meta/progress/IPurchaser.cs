namespace MapRoom.Meta;

/// <summary>Pays a price or tells the player what is short.</summary>
public interface IPurchaser
{
    bool TryBuyWithInfluencePoints(int price, bool enqueuePurchase);

    bool TryBuyWithCredits(int price);

    bool TryPerformPayment(MetaPaymentPrice price);
}

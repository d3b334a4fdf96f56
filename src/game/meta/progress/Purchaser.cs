/*
 * Checks a price against the total of its currency and spends it, or shows a message that names
 * the shortage. The public methods only choose the total, the way to spend and the message; TryBuy
 * does the work for them.
 */
namespace MapRoom.Meta;

public sealed class Purchaser(IMetaResourcesProvider resources, IGuiEngine guiEngine) : BaseObject, IPurchaser
{
    /// <summary>
    /// The total already leaves out reserved points, so these cannot be spent twice: with 100
    /// stored and 80 reserved, a price of 30 is refused.
    /// </summary>
    public bool TryBuyWithInfluencePoints(int price, bool enqueuePurchase) =>
        TryBuy(price, resources.influencePointsTotal,
            enqueuePurchase ? resources.EnqueueInfluencePointsExpenses : resources.SpendInfluencePoints, "common/ID_NOT_ENOUGH_IP");

    public bool TryBuyWithCredits(int price) =>
        TryBuy(price, resources.creditsTotal, resources.SpendCredits, "common/ID_NOT_ENOUGH_CREDITS");

    public bool TryBuyWithGold(int price) => TryBuy(price, resources.goldTotal, resources.SpendGold, "common/ID_NOT_ENOUGH_GOLD");

    public bool TryPerformPayment(MetaPaymentPrice price) => price.metaResource switch
    {
        MetaResource.InfluencePoints => TryBuyWithInfluencePoints(price.resourceAmount, enqueuePurchase: false),
        MetaResource.Credits => TryBuyWithCredits(price.resourceAmount),
        MetaResource.Gold => TryBuyWithGold(price.resourceAmount),
        _ => false,
    };

    private bool TryBuy(int price, int total, Action<int> spend, string refusal)
    {
        // A price equal to the total is accepted and leaves 0.
        if (total < price)
        {
            guiEngine.ShowMessageDialog(refusal, localizeMessage: true);
            return false;
        }
        spend(price);
        return true;
    }
}

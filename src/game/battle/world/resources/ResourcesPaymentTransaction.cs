namespace MapRoom.World;

public sealed class ResourcesPaymentTransaction(IPlayer userPlayer, IGuiEngine guiEngine) : BaseObject, IResourcesPaymentTransaction
{
    public int availableResourcesAmount => userPlayer.availableResources;

    public void IncreaseResourcesAmount(ResourcesAmountIncreasedDelegate increasedCallback) =>
        guiEngine.ShowMessageDialog("common/ID_NOT_SUPPORTED_FEATURE", localizeMessage: true,
            () => increasedCallback(increasedSuccess: false));

    public void CheckPaymentPossibility(int priceInResources, PaymentPossibilityCheckedDelegate checkedCallback)
    {
        if (availableResourcesAmount >= priceInResources)
            checkedCallback(paymentPossible: true);
        else
            guiEngine.ShowMessageDialog("common/ID_NO_RESOURCES_MESSAGE", localizeMessage: true,
                () => checkedCallback(paymentPossible: false));
    }

    public void PerformPayment(int priceInResources) => userPlayer.availableResources -= priceInResources;
}

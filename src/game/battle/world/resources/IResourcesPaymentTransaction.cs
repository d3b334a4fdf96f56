namespace MapRoom.World;

public delegate void ResourcesAmountIncreasedDelegate(bool increasedSuccess);
public delegate void PaymentPossibilityCheckedDelegate(bool paymentPossible);

/// <summary>The user's purse, for the windows that sell something.</summary>
public interface IResourcesPaymentTransaction
{
    int availableResourcesAmount { get; }

    void IncreaseResourcesAmount(ResourcesAmountIncreasedDelegate increasedCallback);

    /// <summary>Tells the user when he is too poor; answers once.</summary>
    void CheckPaymentPossibility(int priceInResources, PaymentPossibilityCheckedDelegate checkedCallback);

    /// <summary>Takes the price unasked: check first.</summary>
    void PerformPayment(int priceInResources);
}

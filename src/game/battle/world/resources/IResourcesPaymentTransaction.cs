namespace MapRoom.World;

public delegate void ResourcesAmountIncreasedDelegate(bool increasedSuccess);
public delegate void PaymentPossibilityCheckedDelegate(bool paymentPossible);

/// <summary>The user's purse, for the windows that sell something.</summary>
public interface IResourcesPaymentTransaction
{
    int availableResourcesAmount { get; }

    void IncreaseResourcesAmount(ResourcesAmountIncreasedDelegate increasedCallback);

    /// <summary>Shows a message when the user cannot afford the price; calls back once.</summary>
    void CheckPaymentPossibility(int priceInResources, PaymentPossibilityCheckedDelegate checkedCallback);

    /// <summary>Deducts the price without checking.</summary>
    void PerformPayment(int priceInResources);
}

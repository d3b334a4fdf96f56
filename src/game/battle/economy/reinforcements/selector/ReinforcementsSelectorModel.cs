namespace MapRoom.Economy;

public sealed class ReinforcementsSelectorModel(
    IReinforcementsInfoProvider infoProvider, IReinforcementsLocator locator, IResourcesPaymentTransaction payment)
    : BaseObject, IReinforcementsSelectorModel
{
    public event Action<int>? OnResourcesAmountChanged;
    public event Action? OnDestinationSelectorActivated;

    public Sprite? ownerCountryFlag => infoProvider.ownerCountryFlag;

    public int availableResourcesAmount => payment.availableResourcesAmount;

    public bool hasLockedReinforcements => infoProvider.hasLockedReinforcements;

    public int resetCooldownPrice => infoProvider.resetCooldownPrice;

    public bool reinforcementsCooldownJustNotResetAtCurrentTurn => infoProvider.reinforcementsCooldownJustNotResetAtCurrentTurn;

    public IReinforcementStateInfo[]? GetReinforcementsOf(ReinforcementsType type) => infoProvider.GetReinforcementsOf(type);

    public IReinforcementsDetailedInfo? GetReinforcementsDetails(string id) => infoProvider.GetReinforcementsDetails(id);

    public int GetReinforcementsCooldown(string id) => infoProvider.GetReinforcementsTurnsTillUnlock(id);

    public void BuyMoreResources() => payment.IncreaseResourcesAmount(increased =>
    {
        if (increased)
            OnResourcesAmountChanged?.Invoke(availableResourcesAmount);
    });

    public void ResetReinforcementsCooldown(Action<bool> callback) =>
        payment.CheckPaymentPossibility(resetCooldownPrice, IfPassed(callback, () =>
        {
            infoProvider.ResetReinforcementsCooldown();
            Pay(resetCooldownPrice);
            callback(true);
        }).Invoke);

    public void BuyReinforcements(string id, Action<bool> callback)
    {
        if (infoProvider.GetReinforcementsInfoBy(id) is not { turnsTillUnlock: 0, isBlocked: false } offer)
        {
            callback(false);
            return;
        }
        var price = offer.hirePrice; // a war that the landing starts may raise it
        payment.CheckPaymentPossibility(price, IfPassed(callback, () => Validate(offer, price, callback)).Invoke);
    }

    /// <summary>One step of a purchase: a refusal ends the whole.</summary>
    private static Action<bool> IfPassed(Action<bool> callback, Action next) => passed =>
    {
        if (passed)
            next();
        else
            callback(false);
    };

    private void Validate(IReinforcementStateInfo offer, int price, Action<bool> callback) => locator.ValidateDestinationsFor(
        offer.reinforcementsType, offer.unitsType, offer.unitsTotal, IfPassed(callback, () => Locate(offer, price, callback)));

    private void Locate(IReinforcementStateInfo offer, int price, Action<bool> callback)
    {
        OnDestinationSelectorActivated?.Invoke();
        locator.LocateReinforcements(offer.reinforcementsType, offer.unitsType, offer.unitsTotal, IfPassed(callback, () =>
        {
            infoProvider.LockReinforcementsEntity(offer.reinforcementsId);
            Pay(price);
            callback(true);
        }));
    }

    private void Pay(int price)
    {
        payment.PerformPayment(price);
        OnResourcesAmountChanged?.Invoke(availableResourcesAmount);
    }
}

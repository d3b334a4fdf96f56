namespace MapRoom.Diplomacy;

public sealed class DiplomacyAmountChooseModel(IDiplomacyActionsDurationsProvider durations, IPlayer userPlayer)
    : BaseObject, IDiplomacyAmountChooseModel
{
    private const int MaxRequestedResources = 99999;

    private DiplomacyAction _currentAction;

    public int currentAmount { get; set; }

    public int minAmount => limits.Min;

    public int maxAmount => limits.Max;

    private (int Min, int Max) limits => _currentAction switch
    {
        DiplomacyAction.OfferTruce => (durations.minTruce, durations.maxTruce),
        DiplomacyAction.OfferDivisions => (durations.minDivisionsLend, durations.maxDivisionsLend),
        DiplomacyAction.OfferResources => (1, userPlayer.availableResources),
        DiplomacyAction.RequestResources => (1, MaxRequestedResources),
        _ => throw new InvalidOperationException($"Diplomacy action {_currentAction} doesn't supported in amount choose view."),
    };

    public void SetStartAmount(DiplomacyAction action)
    {
        _currentAction = action;
        currentAmount = action is DiplomacyAction.OfferTruce or DiplomacyAction.OfferDivisions ? (minAmount + maxAmount) / 2 : minAmount;
    }
}

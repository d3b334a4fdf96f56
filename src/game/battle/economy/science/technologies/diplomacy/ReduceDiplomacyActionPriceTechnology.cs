namespace MapRoom.Economy;

public sealed class ReduceDiplomacyActionPriceTechnology(
    ITechnologyParameters parameters, IDiplomacyBonusesRepository bonusesRepository, IInterpreter interpreter)
    : DiplomacyActionsTechnology(parameters, bonusesRepository, interpreter, AllPossibleActions)
{
    private static readonly DiplomacyAction[] AllPossibleActions =
    [
        DiplomacyAction.LeaveAlliance, DiplomacyAction.OfferAlliance, DiplomacyAction.OfferDivisions, DiplomacyAction.OfferPeace,
        DiplomacyAction.OfferResources, DiplomacyAction.OfferTruce, DiplomacyAction.RequestDivisions, DiplomacyAction.RequestResources,
        DiplomacyAction.StartWar,
    ];

    public override BonusMathType mathType => BonusMathType.BasePercent;

    protected override DiplomacyBonusType bonusType => DiplomacyBonusType.DiplomacyActionPrice;

    protected override float bonusValue => -amount / 100;

    protected override string descriptionKeySubstring => "REDUCE_PRICE";
}

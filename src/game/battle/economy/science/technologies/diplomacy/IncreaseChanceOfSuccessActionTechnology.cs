namespace MapRoom.Economy;

public sealed class IncreaseChanceOfSuccessActionTechnology(
    ITechnologyParameters parameters, IDiplomacyBonusesRepository bonusesRepository, IInterpreter interpreter)
    : DiplomacyActionsTechnology(parameters, bonusesRepository, interpreter, AllPossibleActions)
{
    private static readonly DiplomacyAction[] AllPossibleActions =
    [
        DiplomacyAction.OfferPeace, DiplomacyAction.OfferTruce, DiplomacyAction.OfferAlliance, DiplomacyAction.RequestResources,
        DiplomacyAction.RequestDivisions,
    ];

    public override BonusMathType mathType => BonusMathType.Exact;

    protected override DiplomacyBonusType bonusType => DiplomacyBonusType.DiplomacyActionSuccessChance;

    protected override float bonusValue => amount / 100;

    protected override string descriptionKeySubstring => "INCREASE_POSSIBILITY";
}

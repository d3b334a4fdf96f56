namespace MapRoom.Diplomacy;

public sealed class OfferTruceDiplomacyAction(IDiplomacyModel model, IDiplomacyHelpersController diplomacyHelpersController)
    : AcceptableDiplomacyAction(DiplomacyAction.OfferTruce, model, diplomacyHelpersController)
{
    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback) => dialogs.ChooseAmountFor(type, turns =>
    {
        PlaySound();
        OfferAcceptableAction(performedCallback, countryId, CountriesRelations.Truce, turns);
    });
}

namespace MapRoom.Diplomacy;

public sealed class OfferResourcesDiplomacyAction(IDiplomacyModel model, IDiplomacyHelpersController dialogs)
    : BaseDiplomacyAction(DiplomacyAction.OfferResources)
{
    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback)
    {
        PlaySound();
        dialogs.ChooseAmountFor(type, amount =>
        {
            model.GiveResources(countryId, amount);
            performedCallback?.Invoke(success: true);
            UpdateView();
        });
    }
}

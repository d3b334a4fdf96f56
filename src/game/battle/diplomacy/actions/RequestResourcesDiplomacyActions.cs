namespace MapRoom.Diplomacy;

/// <summary>Asks the whole alliance, whichever ally is selected.</summary>
public sealed class RequestResourcesDiplomacyActions(IDiplomacyModel model, IDiplomacyHelpersController dialogs)
    : BaseDiplomacyAction(DiplomacyAction.RequestResources)
{
    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback) => dialogs.ChooseAmountFor(type, amount =>
    {
        var (accepted, allyName, finalAmount) = model.RequestResourcesFromAllies(amount);
        performedCallback?.Invoke(accepted);
        PlaySound();
        DiplomacyWaitingFinished showResult = accepted ? () => ShowGift(allyName, finalAmount) : ShowRefusal;
        dialogs.ShowWaiting(type, model.userCountryId, model.GetSpeakingAllyId(), accepted, showResult);
    });

    private void ShowGift(string allyName, int amount) =>
        dialogs.ShowMessagePopup("diplomacy/ID_REQUEST_RESOURCES_AGREE_RESULT", [allyName, amount.ToText()], () =>
        {
            UpdateView();
            UpdateResourcesAmount();
        });

    private void ShowRefusal() => dialogs.ShowMessagePopup("diplomacy/ID_REQUEST_RESOURCES_REFUSE_RESULT", [], UpdateActions);
}

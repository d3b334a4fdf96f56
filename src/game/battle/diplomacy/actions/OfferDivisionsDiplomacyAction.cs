namespace MapRoom.Diplomacy;

/// <summary>
/// Paid only when divisions really go. A loan that the user gives up is no refusal: abilities would pay back what it never cost.
/// </summary>
public sealed class OfferDivisionsDiplomacyAction(
    IBattle battle, IGuiEngine guiEngine, IDivisionsLendingOperation lendingOperation, IUserDiplomacyActionsAplicator actionsAplicator)
    : BaseDiplomacyAction(DiplomacyAction.OfferDivisions)
{
    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback)
    {
        var ally = battle.GetPlayer(countryId)!;
        var available = lendingOperation.GetAvailableDivisionsToLend(countryId);
        var emptySlots = lendingOperation.GetEmptySlots(countryId);
        if (available.Count == 0 || emptySlots <= 0)
        {
            ShowImpossibilityPopup(
                available.Count == 0 ? "diplomacy/ID_NO_NEIGHBOUR_DIVISIONS" : "diplomacy/ID_NO_PLACE_FOR_LEND_DIVISIONS", ally);
            return;
        }
        HideDiplomacyView();
        lendingOperation.Perform(ally, available, emptySlots, success => Finish(success, performedCallback));
    }

    private void ShowImpossibilityPopup(string messageId, IPlayer allyPlayer) =>
        guiEngine.ShowMessageDialog(messageId, localizeMessage: true, closedCallback: null, allyPlayer.country.localizedName);

    private void Finish(bool success, DiplomacyActionPerformed? performedCallback)
    {
        if (success)
        {
            actionsAplicator.PayFor(type);
            performedCallback?.Invoke(success: true);
        }
        PlaySound();
        ShowDiplomacyView();
    }
}

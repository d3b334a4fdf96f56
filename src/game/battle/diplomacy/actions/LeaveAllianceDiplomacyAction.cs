namespace MapRoom.Diplomacy;

public sealed class LeaveAllianceDiplomacyAction(IDiplomacyModel model, IGuiEngine guiEngine)
    : BaseDiplomacyAction(DiplomacyAction.LeaveAlliance)
{
    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback)
    {
        PlaySound();
        var formerAllies = model.GetUserAlliesNames();
        model.ExitAlliance(forPoints: true);
        guiEngine.ShowMessageDialog("diplomacy/ID_LEAVE_ALLIANCE_RESULT", localizeMessage: true, UpdateView, formerAllies);
        performedCallback?.Invoke(success: true);
    }
}

namespace MapRoom.Diplomacy;

/// <summary>A user who already has allies needs two answers: the country's, then theirs.</summary>
public sealed class OfferAllianceDiplomacyAction(IDiplomacyModel model, IDiplomacyHelpersController diplomacyHelpersController)
    : AcceptableDiplomacyAction(DiplomacyAction.OfferAlliance, model, diplomacyHelpersController)
{
    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback)
    {
        var hasAllies = model.IsUserInAlliance();
        var accepted = model.OfferAcceptableAction(countryId, type, CountriesRelations.Ally, NoLimit, changeRelations: !hasAllies);
        if (accepted && hasAllies)
            AskAllies(countryId, performedCallback);
        else
            Reveal(countryId, accepted, performedCallback);
    }

    private void Reveal(int countryId, bool accepted, DiplomacyActionPerformed? performedCallback)
    {
        performedCallback?.Invoke(accepted);
        ShowCountrysAnswer(countryId, accepted, () => ShowAcceptableActionResult(countryId, accepted, CountriesRelations.Ally, NoLimit));
    }

    private void AskAllies(int countryId, DiplomacyActionPerformed? performedCallback)
    {
        const DiplomacyAction admission = DiplomacyAction.AlliesAcceptNewMember;
        var speakerId = model.GetSpeakingAllyId(); // before the newcomer could be the strongest
        var admitted = model.OfferAcceptableAction(countryId, admission, CountriesRelations.Ally, NoLimit, changeRelations: true);
        performedCallback?.Invoke(admitted);
        ShowCountrysAnswer(countryId, accepted: true, () => dialogs.ShowWaiting(admission, speakerId, countryId, admitted, ShowResult));

        void ShowResult() => ShowAcceptableActionResult(
            countryId, admitted, CountriesRelations.Ally, NoLimit, admitted ? null : "diplomacy/ID_ALLIES_NOT_ACCEPT_NEW_MEMBER_RESULT");
    }

    private void ShowCountrysAnswer(int countryId, bool accepted, DiplomacyWaitingFinished onFinished)
    {
        PlaySound();
        dialogs.ShowWaiting(type, model.userCountryId, countryId, accepted, onFinished);
    }
}

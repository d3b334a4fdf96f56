namespace MapRoom.Diplomacy;

/// <summary>Peace binds whole alliances: it needs a truce with all on the other side, and may cost the user his allies.</summary>
public sealed class OfferPeaceDiplomacyAction(IDiplomacyModel model, IDiplomacyHelpersController diplomacyHelpersController)
    : AcceptableDiplomacyAction(DiplomacyAction.OfferPeace, model, diplomacyHelpersController)
{
    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback)
    {
        var name = model.GetCountryName(countryId);
        if (model.GetAlliesOfCountryNotInTruceWithUserNames(countryId) is { Length: > 0 } fightingEnemies)
            dialogs.ShowMessagePopup(
                "diplomacy/ID_OFFER_PEACE_NEED_TRUCES_WITH_ALL_ALLIES_MESSAGE", [name, fightingEnemies], onDialogClosed: null);
        else if (model.IsUserInAlliance() && model.IsCountryInAlliance(countryId))
            dialogs.ShowQuestionPopup("diplomacy/ID_OFFER_PEACE_BETWEEN_TWO_ALLIANCES", Answered, [name]);
        else if (model.GetAlliesOfUserNotInTruceWithCountryNames(countryId) is { Length: > 0 } fightingAllies)
            dialogs.ShowQuestionPopup("diplomacy/ID_OFFER_PEACE_ALLIES_NOT_IN_TRUCE_MESSAGE", Answered, [fightingAllies, name]);
        else
            OfferAcceptableAction(performedCallback, countryId, CountriesRelations.Neutral, NoLimit);

        void Answered(bool leavesAlliance)
        {
            if (leavesAlliance)
                OfferSeparatePeace(performedCallback, countryId);
        }
    }

    /// <summary>The allies are lost whatever the answer, and a refusal refreshes only the buttons: so the list is refreshed here.</summary>
    private void OfferSeparatePeace(DiplomacyActionPerformed? performedCallback, int countryId)
    {
        model.ExitAlliance(forPoints: false);
        UpdateView();
        PlaySound();
        OfferAcceptableAction(performedCallback, countryId, CountriesRelations.Neutral, NoLimit);
    }
}

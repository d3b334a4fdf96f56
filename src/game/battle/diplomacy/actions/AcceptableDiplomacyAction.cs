namespace MapRoom.Diplomacy;

/// <summary>An offer that a country accepts or refuses. The answer holds at once; the dialogs only reveal it.</summary>
public abstract class AcceptableDiplomacyAction(DiplomacyAction type, IDiplomacyModel model, IDiplomacyHelpersController dialogs)
    : BaseDiplomacyAction(type)
{
    protected const int NoLimit = -1;

    protected IDiplomacyModel model { get; } = model;

    protected IDiplomacyHelpersController dialogs { get; } = dialogs;

    protected void OfferAcceptableAction(
        DiplomacyActionPerformed? performedCallback, int countryId, CountriesRelations relations, int turns)
    {
        var accepted = model.OfferAcceptableAction(countryId, type, relations, turns, changeRelations: true);
        performedCallback?.Invoke(accepted);
        dialogs.ShowWaiting(
            type, model.userCountryId, countryId, accepted, () => ShowAcceptableActionResult(countryId, accepted, relations, turns));
    }

    protected void ShowAcceptableActionResult(
        int countryId, bool accepted, CountriesRelations relations, int turns, string? resultId = null)
    {
        resultId ??= $"diplomacy/ID_AI_OFFER_{relations.ToString().ToUpperInvariant()}_{(accepted ? "AGREE" : "REFUSE")}_RESULT";
        var name = model.GetCountryName(countryId);
        dialogs.ShowMessagePopup(resultId, turns == NoLimit ? [name] : [name, turns.ToText()], accepted ? UpdateView : UpdateActions);
    }
}
